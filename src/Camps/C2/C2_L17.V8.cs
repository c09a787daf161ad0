/*
 * Runs a search through three places, in which things that are found fly into the dress-up box. V8
 * lists ten questions, and begins says at which of them each place starts; InPlace uses it to
 * choose scenery, open box and front for every question. FarmThings, SunsetThings and PartyThings
 * supply the spots, whose names the questions refer to. The box is drawn in two layers, with found
 * things falling between them. The last question replaces the open box with a closed one, and a
 * party in the garden ends it.
 */
namespace Kestova.Camps;

// Everything jumps back into the dress-up box: on the farm, at sunset, when one looks out of the box, and at the party by night.
public sealed partial class C2_L17
{
    const string InsideOfTheBox = "inside of the dress-up box";

    /// <summary>
    /// Painted in world coordinates and stretched over the whole view by AtSunset. On this canvas y
    /// grows downwards, so the rim at 290 is at -290 in the scene.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBox() => Sprite.Paint(InsideOfTheBox, 1536, canvas =>
    {
        canvas.Translate(768, 768);
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        // Its lid, its sides and the rim over which they look.
        Drawn.Fill(canvas, "M -1000 -580 H 1000 V -440 Q 0 -500 -1000 -440 Z", "#3A1E14", "#6B3B22");
        Drawn.Fill(canvas, "M -1000 -470 H -840 L -850 320 H -1000 Z M 1000 -470 H 840 L 850 320 H 1000 Z", "#7A4528", "#54301C");
        // The sides reach down to 320 and the rim starts at 290, so the overlap leaves no gap
        // between them.
        Drawn.Fill(canvas, "M -1000 290 H 1000 V 580 H -1000 Z", "#7E4A2C", "#3A1E14");
        Drawn.Line(canvas, "M -1000 440 H 1000", "#3A1E1480", 8);
        Drawn.Line(canvas, "M -1000 296 H 1000", "#F0B75A", 24);
    });

    // What lies in it, in shares of its size from the middle.
    static readonly (Sprite Thing, float X, float Y, float Size)[] packed =
        [(Mask, .18f, .15f, .37f), (Tie, -.1f, .18f, .53f), (Bow, .02f, .14f, .36f), ("🧢", .12f, .1f, .36f), ("🎩", -.22f, .16f, .38f)];

    /// <summary>
    /// Takes the first so many things of packed: 0 gives an empty chest, 5 a full one. They are
    /// drawn over the chest, so it needs FrontOf above it to look filled.
    /// </summary>
    static Node Chest(float x, float y, float size, int things) =>
        AsOne([Pic("open chest", x, y, size), .. packed.Take(things).Select(p => Pic(p.Thing, x + p.X * size, y + p.Y * size, p.Size * size))]);

    /// <summary>
    /// It covers the chest exactly only with the same x, y and size as were given to Chest.
    /// </summary>
    static Node FrontOf(float x, float y, float size) => Stretched(ChestFront, x, y, size, size);

    /// <summary>It flies up, and falls where it belongs.</summary>
    static Node Flies(Sprite thing, Vector2 from, float size, Vector2 to, float becomes) =>
        Pic(thing, from.X, from.Y, size).Moves((from.X + to.X) / 2, 380, .1f, .4f).Moves(to.X, to.Y, .5f, .4f).Grows(becomes / size, .1f, .8f).Turns(0, .1f, .8f).Sounds("fx:pop", .9f);

    public Node V8()
    {
        const string line = "Let's tidy up! Then we can have cake!";
        const float boxX = 70, boxY = -130, box = 600;
        // Questions 0 to 3 are on the farm, 4 to 6 at sunset, 7 to 9 at the party. Moving a
        // question from one place to another changes these numbers.
        int[] begins = [0, 4, 7];
        var part = new C2_L17_V8 { startStr = line, startClip = Spoken(line), begins = begins, besides = [1, 2, 2] };
        // Counting the starts already reached gives the place: question 0 gives 1, question 4
        // gives 2, question 9 gives 3. A separate node is built for each of the ten questions.
        Node InPlace(Func<int, Node> place) => WithEachQuestion(Enumerable.Range(0, 10).Select(i => place(begins.Count(first => first <= i))));
        Node Packed(Sprite thing, float x, float y, float size)
        {
            // First throws for a thing that isn't in packed. The mask goes to 70 + .18 * 600 = 178
            // and -130 + .15 * 600 = -40 and becomes 222 wide. Flies takes it up until .5 and down
            // until .9, when it pops.
            var place = packed.First(p => p.Thing == thing);
            return Flies(thing, new(x, y), size, new(boxX + place.X * box, boxY + place.Y * box), place.Size * box);
        }
        // On the farm the box is empty, because things are seen flying in. At sunset we look out
        // from inside it, so none is drawn. The numbers here must match those of the front.
        var open = InPlace(place => place switch { 1 => Chest(boxX, boxY, box, 0), 2 => AsOne(), _ => Chest(-430, -110, 680, 5) });
        var front = InPlace(place => place switch { 1 => FrontOf(boxX, boxY, box), 2 => AsOne(), _ => FrontOf(-430, -110, 680) });
        // Kept as an array, since the spot "box" needs the very node of the fox, party[1], to
        // replace it.
        Node[] party = [.. PartyThings()];
        var scene = part.LooksFor(Place.Farm,
            [
                InPlace(place => place switch { 1 => OnTheFarm(), 2 => AtSunset(), _ => AtTheParty() }),
                open,
            ],
            [
                .. FarmThings(Packed),
                .. SunsetThings(),
                .. party,
                // Everything is in it, and Fox, too.
                Spot("box", -430, -130, 560, 460, AsOne(),
                    AsOne(new[] { party[1], open, front }.Select(gone => AsOne(new Instead { of = gone }))),
                    Pic(Tail, -20, -10, 330).Wobbles(14, .4f).Wobbles(14, 1),
                    Pic("chest", -430, -110, 680).Bobs(0, 60, .2f, .3f).Bobs(0, 60, 1, .3f)),
                // Nobody asks for these, so the last one of a place isn't left alone.
                Spot("butterfly", -120, 210, 200, 200, Pic("🦋", -120, 210, 170)),
                Spot("other mask", -800, -310, 330, 260, Pic(Mask, -800, -310, 330).Turned(-16)),
                Spot("other bow", 780, -330, 300, 260, Pic(Bow, 780, -330, 300).Turned(14)),
            ],
            ("Two holes for my eyes! What is it?", "mask"),
            ("Zarir has a long one. Careful, Pip!", "tie"),
            ("He has a big red nose. Ha, ha!", "clown"),
            ("Is it a butterfly? No, it can't fly!", "bow"),
            ("<by=🦆>It's blue. The sun can't see me now!", "cap"),
            ("Now Owl can read. What are they?", "glasses"),
            ("It's tall and black. Is it the king's?", "hat"),
            ("Cake and balloons! Where is the party?", "party"),
            ("<by=pip>Look at the long orange tail! It's …", "fox"),
            ("Put everything in! Close it!", "box"));
        // What is found falls behind its front.
        scene.Add(front);
        // The front takes the box's place in the order. Spots listed earlier are then behind it,
        // and the closed chest of the last question is still in front.
        front.Index = scene["box"].Index;
        return WithCounter(scene, part,
            InTheGarden(Mood.Night, 1.15f, 120, 0,
                Firework(-230, 370, 280, Color.Yellow, .3f),
                Firework(390, 390, 240, "#FF7FA8", .8f),
                new Confetti(),
                Pic("soft light", 90, 330, 900),
                Friend("pip", 560, Pose.Clap, 1.3f, -330).Looks(-8),
                Grown(Grows.Cake, "pip", 90, -500, 1.9f),
                Friend("fox", -520, Pose.Mouth, 1.8f, -600).Looks(8, 4),
                Pic("💨", -130, 110, 230).Mirrored().Turned(28).Comes(.3f))).Ends("pip", "Thank you for the party! Blow, Fox, blow!");
    }

    // Zarir sits in a tree.
    static Node OnTheFarm() => AsOne(Landscape(Place.Farm, 1.2f, -100, 60),
        Stroke("M -1000 -30 C -860 60 -620 -20 -360 40", 54, "#9A6A4C", "#6E4434").At(0, -70),
        Pic("scenery/bough", -430, -40, 360));

    /// <summary>
    /// Every first picture has the thing on somebody. Those for afterwards leave it out, and packed
    /// starts from the same place and size, so it seems to be the same thing flying off.
    /// </summary>
    static IEnumerable<Node> FarmThings(Func<Sprite, float, float, float, Node> packed)
    {
        static Node Sheep(Pose pose) => AsOne(Friend("🐑", 480, pose, .85f, -170), Pic("scenery/fence", 600, -190, 620));
        static Node Zarir() => Friend("zarir", -680, Pose.Sit, .95f, -190);
        static Node Pip(Pose pose, float y) => Friend("pip", -570, pose, .6f, y);
        // The nose is scaled by this: 1 leaves it as it is, 3 makes it swell to three times its
        // size once he is found.
        static Node Jun(float nose) => AsAClown(Friend("jun", 840, Pose.Wave, 1.15f, -470), .18f, nose);
        static Node Dog(Pose pose) => Friend("🐕", -300, pose, 1.05f, -350);
        return
        [
            Spot("mask", 480, 50, 250, 280, AsOne(Sheep(Pose.Stand), Pic(Mask, 440, 100, 190)), Sheep(Pose.Laugh), packed(Mask, 440, 100, 190)).Nearer(),
            Spot("tie", -640, 0, 280, 560, AsOne(Zarir(), Pic(Tie, -655, -50, 420), Pip(Pose.Jump, -330)), Zarir().Feels(Feeling.Laughs), Pip(Pose.Fall, -350), packed(Tie, -655, -50, 420)).Nearer(1.3f, 60),
            Spot("clown", 830, -70, 250, 420, Jun(1), Jun(3)).Nearer(1.2f),
            Spot("bow", -300, -150, 270, 420, Dog(Pose.Sit).Wears(Bow, 0), Dog(Pose.Laugh), packed(Bow, -300, 60, 190)).Nearer(1.3f, 180),
        ];
    }

    // One looks out of the box, and they look in.
    static Node AtSunset() => AsOne(Landscape(new(Place.Hills, Mood.Evening), 1.3f, 0, -160),
        Pic("🌞", 40, 250, 240),
        Stretched(InsideOfTheBox, 0, 0, World.Width, World.Height));

    /// <summary>
    /// The opening spans x ±840 and y from -285 to 465, which fits between the painted sides, rim
    /// and lid. Moving the inside by -90 cancels the group's own 90, so callers give plain scene
    /// positions.
    /// </summary>
    static Node OverTheRim(Node who) => Group("opening", 0, 90, 1680, 750, new Mask { Radius = 30 }, AsOne(who).At(0, -90));

    static IEnumerable<Node> SunsetThings()
    {
        static Node Duck(Pose pose) => Friend("🦆", 20, pose, 1.4f, -460);
        static Node Owl() => WithGlasses(Friend("owl", 550, Pose.Read, 1.7f, -560));
        static Node Cow(Pose pose) => Friend("🐄", -540, pose, 1.6f, -560);
        // Cap and hat fly outside the opening's mask, so they can drop in front of the rim. They
        // grow on the way, the hat from 300 to 340. Owl keeps her glasses on and only nods.
        return
        [
            Spot("cap", 20, -90, 280, 340, OverTheRim(AsOne(Duck(Pose.Stand), Pic("🧢", -20, 85, 270))), OverTheRim(Duck(Pose.Laugh)), Flies("🧢", new(20, 80), 200, new(170, -200), 270)),
            Spot("glasses", 550, 60, 420, 560, OverTheRim(Owl()), OverTheRim(Owl().Feels(Feeling.Laughs).Bobs(0, 50, .1f, .3f))).Nearer(1.2f),
            Spot("hat", -540, 60, 460, 560, OverTheRim(Cow(Pose.Stand).Wears("🎩", 0)), OverTheRim(Cow(Pose.Laugh)), Flies("🎩", new(-600, 300), 300, new(-210, -130), 340)).Nearer(1.3f),
        ];
    }

    static Node AtTheParty() => AsOne([Landscape(new(Place.Garden, Mood.Night), 1.15f, 120), .. Lanterns()]);

    // Fox sits under the table.
    static IEnumerable<Node> PartyThings()
    {
        const float x = 640;
        static Node Table() => AsOne(
            Oval(x, -345, 620, 60, "#12203E60"),
            Cut("M -280 -110 H 280 L 300 150 Q 250 110 200 150 T 100 150 T 0 150 T -100 150 T -200 150 T -300 150 Z", 14, "#FFF6E8", "#F2B8C8").At(x, -190),
            Pic("soft light", x, 80, 640));
        static Node Cake() => Pic("🎂", x, 60, 350);
        static Node Balloon(float side, float y) => Pic("🎈", x + side, y, 230);
        // V8 relies on the fox being second here. Balloons come before the table and the cake, so
        // they are behind both when they rise.
        return
        [
            Spot("party", x, 20, 480, 480,
                AsOne(Balloon(-200, 160), Balloon(210, 190), Table(), Cake()),
                AsOne(Balloon(-200, 160).Moves(x - 290, 230, .1f, 1.5f), Balloon(210, 190).Moves(x + 250, 250, .1f, 1.5f), Table(), Cake().Wobbles(8, .1f))).Nearer(1.35f),
            Spot("fox", 270, -255, 250, 210, Pic(Tail, 270, -260, 285).Mirrored().Wobbles(9, 1), Friend("fox", 130, Pose.Cheer, 1.1f, -390).Feels(Feeling.Laughs)).Nearer(1.35f, 330),
        ];
    }
}
