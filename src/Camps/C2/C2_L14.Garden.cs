/*
 * Holds three activities round the garden: V2 has plants dragged into holes, V6 has things to hear
 * about and tap on Fox's farm, and V8 closes with ten questions about six things in one picture.
 * Names tie the pieces together in all three, since a question gives its answer as the name of a
 * card, a hole or a thing. V2 fills its part in steps, first the holes and then the cards, before
 * the scene is put together. V6 and V8 instead pair each resting picture with the pieces that play
 * for it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What grows in Fox's garden, and what comes out of it.
public sealed partial class C2_L14
{
    /// <summary>A hole in the ground with a flag, or with none.</summary>
    static Node Hole(string name, float x, Color? flag, params IEnumerable<Node> plants) => Group(name, x, 80, 270, 420,
    [
        new Shape { Color = Color.Clear },
        flag is { } colour ? Group("flag", 70, 30, 120, 260,
            Pill("pole", -50, 0, 12, 260, "#8A6A4A"),
            Group("cloth", 12, 88, 110, 84, new Form("M0 0 L100 50 L0 100 Z", colour) { Edge = 8 })) : null,
        Group("earth", 0, -120, 260, 110,
            new Shape { Oval = true, Color = "#A9714A", Bottom = "#7D5235" },
            Group("hole", 0, 10, 150, 46, new Shape { Oval = true, Color = "#553621" })),
        .. plants,
    ]);

    /// <summary>
    /// All is driven by the plants table. A question's answer is made as "name,where", for instance
    /// "potato,red", and where must be the name of a hole. The herb has "here there", two holes
    /// divided by a space, and either is right. Other code refers to the plants by index, so a new
    /// row belongs at the end, or the numbers given to Grown and the order of the cards must change
    /// too.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Where, string Line)[] plants =
        [
            ("potato", PictureOf("potato"), "red", "Plant the potato by the red flag."),
            ("onion", PictureOf("onion"), "blue", "Plant the onion by the blue flag."),
            ("herb", PictureOf("herb"), "here there", "Plant the herb. Here, or there?"),
            ("corn", PictureOf("corn"), "yellow", "Plant the corn by the yellow flag."), ("sunflower", "🌻", "purple", "Plant the sunflower by the purple flag."),
        ];
        // The picture in the hole carries the plant's own name, the same as its card has.
        Node Grown(int plant) => Later(plants[plant].Name, Pic(plants[plant].Picture, 0, -10, 230, new PopUp()));
        // The herb's two holes show this same sprout, named "right" and not after the plant.
        Node Sprout() => Later("right", Pic("🌱", 0, -40, 170, new PopUp()));
        // One x for each of the six holes. A hole is 270 wide, so a step of 300 leaves 30 between
        // neighbours.
        float[] places = [.. SideBySide(6, 300)];
        // The two arrows use places 2 and 4, the same as the holes "here" and "there" below. If
        // those holes move in the row, the arrows must move with them.
        var part = new C2_L14_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            weedTransform = Later(Pic("🌿", 0, 0, 240)),
            weedTarget1 = Later(Group("arrow", places[2], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            weedTarget2 = Later(Group("arrow", places[4], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            problems = [.. plants.Select(p => Ask(p.Line, $"{p.Name},{p.Where}"))],
        };
        // Each coloured hole must get the plant whose row names that colour: yellow is 3, the
        // corn, and red is 0, the potato. This call has to come before the scene is built, because
        // the scene takes its holes from part.slotItemList.
        PlacesFor(part,
            Hole("yellow", places[0], Color.Yellow, Grown(3)),
            Hole("red", places[1], Color.Red, Grown(0)),
            Hole("here", places[2], null, Sprout()),
            Hole("purple", places[3], Color.Purple, Grown(4)),
            Hole("there", places[4], null, Sprout()),
            Hole("blue", places[5], Color.Blue, Grown(1)));
        // The row starts with herb, potato, sunflower, onion and corn, so no card stands at the
        // number of its own question. In the last lambda i is the place in the row, not the
        // plant's index: x goes from -520 to 520 in steps of 260, which leaves 65 between cards of
        // 195.
        var ready = CardsToDrag(part,
            [.. new[] { 2, 0, 4, 1, 3 }.Select(i => (plants[i].Name, plants[i].Picture))],
            195,
            i => new(-520 + i * 260, -240));
        // Listed from back to front: the cards come last, over the plank, the holes and the
        // arrows.
        return Scene(part,
        [
            Landscape(new(Place.Farm, Mood.Evening), 1.3f, 0, 330),
            Friend("fox", 0, Pose.Clap, .8f, 20),
            Friend("pip", 600, Pose.Clap, .9f, 20),
            Earth().At(0, 90),
            Box(0, -500, 2000, 200, 0, "#845031"),
            Friend("🐛", -850, Pose.Wave, .5f, -330),
            Plank(0, -245, 1400, 210),
            .. part.slotItemList,
            part.weedTarget1,
            part.weedTarget2,
            part.weedTransform,
            ready,
        ]);
    }

    // Fox unloads his cart, and everything rolls over the farm.
    public Node V6()
    {
        // Each call makes a new node in the resting place, so what plays starts just where the
        // still picture was. With sizes 130, 180 and 230 three onions come out of one. The local
        // Corn below hides the constant Corn in this method, so here it means the plain picture
        // and not the painted cob.
        static Node Onion(float size = 230) => Pic("🧅", -20, -75, size);
        static Node Corn() => Pic("🌽", 200, -235, 290);
        static Node Herb() => Pic("🌿", 415, -60, 250);
        static Node Soup() => Pic("soup", -490, 28, 230);
        // The six names here must match those given to Playing. The potato's row is written out
        // because it shows Dirty; the others go through Taught. In Playing the first picture is
        // the one at rest and the rest play: the dirty potato leaves at .6, the moment the clean
        // one appears. The soup is given once more among the playing pieces, so the bowl stays
        // while its bubbles rise.
        return HearAndTap(
        [
            new("potato", Dirty, "Splish, splash! I wash the potato.", "It's dirty! Who needs a bath?"),
            Taught("onion", "An onion has lots of coats.", "One coat, two coats, and wet eyes!"),
            Taught("corn", "Crunch! The corn is sweet.", "It has so many yellow teeth!"),
            Taught("herb", "One herb for me, one for you.", "Is it grass? Mmm, no! It smells good!"),
            Taught("pot", "Clang! Here comes the pot.", "Is it a red hat? No, it's heavy!"),
            Taught("soup", "Shh! The soup says blub, blub.", "Is it orange juice? No, it's hot!"),
        ], Place.Farm).Living(
            Playing("potato", -250, -225, 240, 230, Pic(Dirty, -250, -225, 240),
                Pic(Dirty, -250, -225, 240).Wobbles(12, .1f).Leaves(.6f),
                Pic("🥔", -250, -225, 240).Appears(.6f),
                Pic("💦", -250, -90, 190).Comes(.1f)),
            // There is an onion in the onion, and one more in that.
            Playing("onion", -20, -75, 230, 230, Onion(),
                Onion(130).Moves(190, -20, .1f, .5f),
                Onion(180).Moves(80, -50, .1f, .5f),
                Onion().Moves(-70, -75, .1f, .5f)),
            Playing("corn", 200, -235, 290, 270, Corn(),
                Corn().Wobbles(7, .2f).Wobbles(7, .8f),
                Pic("🐭", 400, -250, 170).Moves(310, -215, .1f, .3f).Wobbles(14, .5f)),
            Playing("herb", 415, -60, 250, 250, Herb(), Herb().Moves(330, -30, .1f, .4f), Herb().Moves(510, -30, .1f, .4f)),
            Playing("pot", 760, -215, 340, 300, Pic("pot", 760, -215, 340),
                Pic("pot", 760, -215, 340).Bobs(0, 90, .05f, .2f).Turns(14, .05f, .2f).Turns(0, .25f, .2f),
                Pic("💥", 620, -330, 160).Comes(.45f)),
            Playing("soup", -490, 28, 230, 200, Soup(),
                Soup(),
                Pic("🫧", -520, 120, 130).Moves(-540, 260, .1f, .8f),
                Pic("🫧", -440, 110, 100).Moves(-410, 230, .3f, .6f)))
            .Lying(Group("fox and his cart", 0, 0, 0, 0,
                Landscape(new(Place.Farm), 1.3f, -200, 60),
                Table(210, -300, 640, 140),
                Near("wildflowers", 800, -420, 500),
                Friend("fox", -900, Pose.Push).AtIt(),
                Pic("wooden-cart", -560, -170, 440)));
    }

    // From the garden into the pot, and from the pot into the bowl.
    public Node V8()
    {
        // Inside this method Potato and Corn mean these local functions, not the constants of the
        // same names, while Sorry and Legs are still the painted pictures.
        static Node Potato() => Pic("🥔", -440, -235, 250);
        // Takes the picture as an argument so that the onion at rest and the crying one share
        // place and size, and only the face changes. The dark oval in the scenery has the same
        // middle, and must be moved along with it.
        static Node Onion(Sprite look) => Pic(look, -170, -235, 275);
        static Node Herb() => Pic("🌿", 20, -10, 260);
        static Node Corn() => Pic("🌽", 240, 40, 380);
        static Node Soup() => Pic("soup", 820, 165, 310);
        // Ten questions share six things: onion, pot, potato and soup are each asked for twice,
        // corn and herb once. Each answer must be the name of a thing in the list. The pot with
        // the legs is shown at 490 against 350 for the pot at rest, because its pot fills only
        // part of the picture: 600 * 1.2 / 1024 * 490 is about 345, so the pot hardly seems to
        // grow.
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [
                Named("scenery", AsOne(
                    Landscape(new(Place.Garden, Mood.Evening), 1.3f, 0, 230),
                    Table(660, -130, 580, 190),
                    Friend("fox", -200, Pose.Cry, .8f, -130),
                    Earth().At(0, -70),
                    Box(-340, -60, 14, 330, 5, "#A9704A"),
                    Cut("M 0 0 V 100 L -120 50 Z", 10, Color.Red).At(-405, 60),
                    Oval(-440, -235, 270, 245, "#6B4229", "#54331F"),
                    Oval(-170, -235, 270, 265, "#6B4229", "#54331F"))),
                Host(),
            ],
            [
                Playing("potato", -440, -235, 250, 240, Potato(), Potato().Bobs(0, 60, .1f), Pic("🌱", -440, -70, 170).Comes(.5f)).Nearer(1.4f),
                Playing("onion", -170, -235, 255, 255, Onion("🧅"),
                    Onion(Sorry).Wobbles(9, .1f).Wobbles(9, .8f),
                    Pic("💧", -260, -200, 70).Moves(-330, -330, .2f, .6f),
                    Pic("💧", -120, -200, 70).Moves(-50, -330, .4f, .6f)).Nearer(1.4f),
                Playing("herb", 20, -10, 240, 260, Herb(),
                    Herb().Wobbles(16, .1f).Wobbles(16, .8f),
                    Pic("🦋", 300, 420, 150).Moves(40, 120, .1f, .8f)).Nearer(1.4f),
                // It takes off its green coat.
                Playing("corn", 240, 40, 300, 370, Corn(),
                    Corn().Bobs(0, 70, .1f).Bobs(0, 40, .8f),
                    Pic("🍃", 160, -30, 180).Moves(40, 300, .1f, 1).Turns(-200, .1f, 1),
                    Pic("🍃", 320, -30, 180).Moves(430, 320, .1f, 1).Turns(200, .1f, 1)).Nearer(1.4f),
                // Somebody wants to wash it.
                Playing("pot", 560, 200, 320, 300, Pic("pot", 560, 200, 350), Pic(Legs, 560, 280, 490).Wobbles(5, .2f).Wobbles(5, .8f)).Nearer(1.4f),
                Playing("soup", 820, 165, 300, 250, Soup(),
                    Pic("🐭", 820, 190, 160).Moves(820, 290, .1f, .3f).Wobbles(10, .5f),
                    Soup(),
                    Pic("🥄", 890, 230, 140).Turned(60).Comes(.3f)).Nearer(1.4f),
            ],
            ("Take off its green coat. It's yellow!", "corn"),
            ("Fox's eyes are wet. Pip's, too!", "onion"),
            ("Stop, Bear! Your head is in it!", "pot"),
            ("We plant it by the red flag.", "potato"),
            ("Number twelve wants it. It's hot!", "soup"),
            ("It's green, and it's very thin.", "herb"),
            ("I have an onion. Where is it?", "onion"),
            ("Here you are! Take your spoon.", "soup"),
            ("I want chips! What do we need?", "potato"),
            ("Splash! Everything goes in here.", "pot")), Grows.Tree);
    }
}
