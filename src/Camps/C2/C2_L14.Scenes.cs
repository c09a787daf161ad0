/*
 * Lays out the eight scenes of a lesson about soup, V1 to V8, each of which builds and returns its
 * own tree of nodes. The story, word, talk, listening and closing scenes hand pictures and lines
 * to shared helpers, while V2, V4 and V7 fill a part object that runs the game on the nodes it is
 * given. Names tie things together: an answer such as "potato,red" has to match the name of a card
 * and of a place. In V2 and V4 the places and cards are made before the steps that read them back
 * from the part. Paint registers the lesson's own pictures when the module loads, and the scenes
 * share them.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip and Fox cook soup from their garden, and the whole street stands in a line.</summary>
public sealed class C2_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Soup for everyone", "🍲");

    /// <summary>
    /// Eight entries in the order of V1 to V8. V2, V4, V6 and V7 name the same place again in their
    /// own bodies, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Garden,
        Place.Kitchen,
        Place.Kitchen,
        Place.Street,
        Place.Farm,
        Place.Street,
        Place.Restaurant,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "pip"];

    /// <summary>
    /// V3 tells these words one by one, and its pages are matched to them by position, so a word
    /// that is added or moved here needs its page moved there too.
    /// </summary>
    static readonly Word[] words =
    [
        new("potato", "🥔", "It's a potato.", "It's brown, and it grows in the ground."),
        new("onion", "🧅", "I have an onion.", "Oh, my eyes! What is it?"),
        new("corn", "🌽", "Corn is yellow.", "It's long and yellow. What is it?"),
        new("herb", "🌿", "It's a green herb.", "It's small and green. It smells good!"),
        new("pot", "pot", "The pot is big.", "Where do we cook the soup?"),
        new("soup", "soup", "The soup is hot.", "It's hot, and it's for everyone!"),
    ];

    /// <summary>
    /// These are the names the pictures are painted and looked up under. V5 also writes Legs into
    /// the text of its stage directions, so a new name must still read as one thing there.
    /// </summary>
    const string Sorry = "sorry onion", Dirty = "dirty potato", Legs = "legs in the pot";

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it runs, so
    /// the pictures are known before a scene asks for them. For that it has to stay static, without
    /// parameters, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Nodes count y upwards, but the path of a stroke counts it downwards. So the tear at -84
        // hangs under the eye at -30, and the mouth at 104 is below the eyes as well. The middle
        // of its curve is pulled to 70, above the corners at 104, which turns the corners down.
        Sprite.Paint(Sorry, 512, () => Group("", 0, 0, 500, 500,
            Pic("🧅", 0, 0, 480),
            Oval(-60, -30, 34, 50, Color.Ink),
            Oval(60, -30, 34, 50, Color.Ink),
            Stroke("M -34 104 Q 0 70 34 104", 13, Color.Ink),
            Oval(84, -84, 26, 40, "#8CCBFF", "#58A8F0")));
        // The stains are only laid over the plain potato, so V6 can take this picture away and
        // show the plain one in the same place, as if it had been washed.
        Sprite.Paint(Dirty, 512, () => Group("", 0, 0, 500, 500,
            Pic("🥔", 0, 0, 480),
            Oval(-110, 60, 150, 90, "#6B4632"),
            Oval(90, 110, 110, 60, "#6B4632"),
            Oval(70, -90, 170, 80, "#6B4632")));
        // Each x gives one leg and one shoe. For -64 the leg turns by about 10.7 and the shoe sits
        // at -106.8; for 64 they are about -10.7 and 78.8, because the extra -14 pushes both shoes
        // the same way. The pot comes last, so it covers the lower ends of the legs and somebody
        // seems to stand in it on his head.
        Sprite.Paint(Legs, 512, () => Group("", 0, 0, 560, 560,
            [
                .. new[] { -64, 64 }.SelectMany(x => new[]
                {
                    Box(x, 120, 62, 240, 24, "#4A6696").Turned(x / -6f),
                    Oval(x * 1.45f - 14, 236, 120, 66, "#F4F6FB", "#C9D3E6"),
                }),
                Pic("pot", 0, -110, 430),
            ]));
    }

    /// <summary>The pot, with what swims in it; each thing waits under its name, and brings steam.</summary>
    static Node Pot(float x, float y, float size, params IReadOnlyList<(string Name, Sprite Picture)> inside) => Group("pot", x, y, size, size,
    [
        new Shape { Color = Color.Clear },
        Pic("pot", 0, 0, size),
        .. inside.Select((thing, i) => Later(thing.Name, Pic(thing.Picture,
            (i - (inside.Count - 1) / 2f) * size * .62f / inside.Count,
            size * (i % 2 == 0 ? .17f : .13f),
            size * .2f,
            new PopUp(),
            Stroke("M 0 -90 q -60 -60 0 -120 t 0 -120", 34, Color.White.Fade(.5f))))),
    ]);

    /// <summary>
    /// The thing shows up at the given time, drops for .8 towards the middle and is gone when it
    /// lands; the splash sounds .1 before that. With x -160 and time .6 it falls to x -64, splashes
    /// at 1.3 and leaves at 1.4. The page lists the pot after the falling things, so they vanish
    /// behind its front.
    /// </summary>
    static Node Falls(Sprite thing, float x, float at) => Pic(thing, x, 430, 170)
        .Comes(at)
        .Moves(x * .4f, 40, at, .8f)
        .Leaves(at + .8f)
        .Sounds("fx:splash", at + .7f);

    /// <summary>
    /// A stain on Pip. Its time is set by hand to .8 or .9 after the matching thing begins to fall:
    /// the first potato starts at .6 and its stain comes at 1.5. Move the two together.
    /// </summary>
    static Node Spot(float x, float y, Color color, float at) => Oval(x, y, 44, 38, color).Comes(at);

    /// <summary>
    /// Each entry pairs the spoken lines with the page they are spoken over. The delays follow the
    /// order of the lines: on the onion page Fox speaks first and cries at 1.2, and Pip cries at
    /// 2.6. What is listed later on a page lies in front, so a table has to come before the bowl
    /// that stands on it.
    /// </summary>
    public Node V1() => Story(
        ([("fox proud", "Look at my garden! I have potatoes, corn and onions."), ("pip hungry", "I'm hungry, Fox. Let's cook soup!")],
            Page(Place.Garden,
                Friend("fox", -620, Pose.Dig).Does(Pose.Point, 2),
                Big("🌽", -190, -200, 250),
                Big("🥔", 60, -250, 210).Comes(1),
                Big("🧅", 280, -240, 210),
                Friend("pip", 1150).Walks(650).Does(Pose.Shoulders, 5))),
        ([("pip", "I have a pot. It's a very big pot!")],
            Page(Place.Kitchen,
                Friend("pip", 60, Pose.Cheer, 1.1f, -560).Moves(60, -120, 1.2f, .4f).Sounds("fx:pop", 1.2f),
                Big("pot", 60, -130, 640),
                Friend("fox", -650, Pose.Think).Feels(Feeling.Surprised, 1.3f).Does(Pose.Clap, 2.4f))),
        ([("fox cries", "I have an onion. Oh, my eyes!"), ("pip cries", "My eyes, too!")],
            Page(Place.Kitchen,
                Table(0, Ground, 560, 230),
                Pic(Sorry, 0, 40, 330).Trembles(1.4f).Trembles(3.6f),
                Friend("fox", -560, Pose.Point).Does(Pose.Cry, 1.2f),
                Friend("pip", 560, Pose.Point).Does(Pose.Cry, 2.6f))),
        ([("fox", "One potato, two potatoes, corn and a herb!"), ("pip", "Splash! Into the pot!")],
            Page(Place.Kitchen,
                Friend("fox", -640, Pose.Throw, holds: "🥔"),
                Friend("pip", 600, Pose.Clap, 1.2f),
                Falls("🥔", -160, .6f),
                Falls("🥔", 60, 1.5f),
                Falls("🌽", 180, 2.4f),
                Falls("🌿", -60, 3.3f),
                Big("pot", 0, -130, 520),
                Spot(560, -215, "#C98E5C", 1.5f),
                Spot(655, -180, "#C98E5C", 2.4f),
                Spot(610, -150, Color.Yellow, 3.2f),
                Spot(555, -140, "#57C568", 4.1f))),
        ([("bear hungry", "Mmm! What is that? It smells so good!"), ("mouse", "It's soup! Stand in line, Bear!")],
            Page(Place.Street,
                // The line is so long that its end comes in again on the other side.
                Friend("grandpa", -1250, size: .8f).Walks(-850, 4),
                Table(-560, Ground, 330, 180),
                Big("soup", -560, -70, 260),
                Friend("mouse", -1100).Walks(-260),
                Friend("bear", 1150, size: .9f).Walks(20),
                Friend("panda", 1500, size: .9f).Walks(330),
                Friend("rabbit", 1900, size: .9f).Walks(600),
                Friend("grandma", 2300, size: .85f).Walks(850))),
        ([("fox", "Here you are! Soup for everyone!"), ("bear yummy", "Thank you, Fox! Thank you, Pip!")],
            Page(Place.Street,
                Friend("fox", -740, holds: "soup"),
                Friend("pip", -410, Pose.Clap),
                Friend("bear", 0, Pose.Drink, .92f, holds: "soup"),
                Friend("panda", 420, Pose.Drink, .92f, holds: "soup").Feels(Feeling.Yummy),
                Friend("mouse", 760, Pose.Drink, 1.1f, holds: "soup").Feels(Feeling.Yummy))));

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
    /// The row of a plant in the list is also the number of its question. C2_L14_V2 treats question
    /// 2 as the herb, which may go into either of two holes, so the herb has to stay third; its
    /// constant must change if the row does.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Where, string Line)[] plants =
        [
            ("potato", "🥔", "red", "Plant the potato at the red flag."),
            ("onion", "🧅", "blue", "Plant the onion at the blue flag."),
            ("herb", "🌿", "here there", "Plant the herb. Here, or there?"),
            ("corn", "🌽", "yellow", "Plant the corn at the yellow flag."), ("sunflower", "🌻", "purple", "Plant the sunflower at the purple flag."),
        ];
        // The plant waits in its hole under its own name, the same name its card and its answer
        // carry.
        Node Grown(int plant) => Later(plants[plant].Name, Pic(plants[plant].Picture, 0, -10, 230, new PopUp()));
        // Both free holes get one, as the child may choose either. The name matters: ClickedRight
        // looks up "right" in the chosen hole and moves the grown herb to that spot.
        Node Sprout() => Later("right", Pic("🌱", 0, -40, 170, new PopUp()));
        // Kept as an array because holes and arrows share it by index: the arrows use places 2 and
        // 4, where the holes "here" and "there" stand.
        float[] places = [.. SideBySide(6, 300)];
        // The part switches the herb and both arrows on and off at each question without a check
        // for null, so all three must be set. The answers are put together as name and place, for
        // example "onion,blue", or "herb,here there" where two holes are right.
        var part = new C2_L14_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            weedTransform = Later(Pic("🌿", 0, 0, 240)),
            weedTarget1 = Later(Group("arrow", places[2], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            weedTarget2 = Later(Group("arrow", places[4], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            problems = [.. plants.Select(p => Ask(p.Line, $"{p.Name},{p.Where}"))],
        };
        // Each hole is named after the place in the answers and holds the plant that belongs
        // there: corn, row 3, goes to yellow. This has to run before the scene is put together,
        // which takes the holes from slotItemList.
        PlacesFor(part,
            Hole("yellow", places[0], Color.Yellow, Grown(3)),
            Hole("red", places[1], Color.Red, Grown(0)),
            Hole("here", places[2], null, Sprout()),
            Hole("purple", places[3], Color.Purple, Grown(4)),
            Hole("there", places[4], null, Sprout()),
            Hole("blue", places[5], Color.Blue, Grown(1)));
        // The cards lie as herb, potato, sunflower, onion, corn, so their order doesn't give away
        // the answers. In the last function i is the position on the table, not the plant: x runs
        // from -520 to 520 in steps of 260.
        var ready = CardsToDrag(part,
            [.. new[] { 2, 0, 4, 1, 3 }.Select(i => (plants[i].Name, plants[i].Picture))],
            195,
            i => new(-520 + i * 260, -240));
        // Later entries lie in front: the bed under the holes, then arrows and herb, and the cards
        // on top, so that a dragged card passes over everything else.
        return Scene(part,
        [
            new Backdrop(Place.Garden),
            Friend("fox", -20, Pose.Clap, .68f, -20),
            Friend("pip", 600, Pose.Clap, .8f, -60),
            Panel("bed", 0, -50, 1850, 190, "#94633F"),
            .. part.slotItemList,
            part.weedTarget1,
            part.weedTarget2,
            part.weedTransform,
            ready,
        ]);
    }

    // Shadows fall on it. The cards stand on a long table below.
    static Node Tablecloth() => Group("cloth and table", 0, 0, 0, 0,
        Cut($"M -420 -190 H 420 V 150 q -35 50 -70 0 {string.Concat(Enumerable.Repeat("t -70 0 ", 11))}Z", 20, "#FFF6F0", "#FFD0D0"),
        Box(-620, -560, 44, 130, 10, "#A9704A"),
        Box(620, -560, 44, 130, 10, "#A9704A"),
        Box(0, -500, 1400, 44, 18, "#D98F5A", "#B9773F"));

    // Panda takes each thing out of his basket and does something with it.
    static Node Unpacks(Sprite thing, Node panda, params IEnumerable<IPiece?> with) => Page(Place.Kitchen,
        [
            Pic(thing, -480, -180, 170).Moves(-300, 120, .2f, .4f).Moves(90, -60, .6f, .4f).Leaves(1),
            Pic("🧺", -480, -210, 400),
            panda,
            .. with,
        ]);

    /// <summary>
    /// The page of the pot asks for size 1, where Panda wears the pot; the other pages take the
    /// default.
    /// </summary>
    static Node Panda(float size = 1.3f) => Friend("panda", 200, Pose.Point, size);

    /// <summary>
    /// One page for each word, in the order of the list of words. In Unpacks the thing leaves the
    /// basket, reaches Panda and disappears at 1, and at that same moment Panda gets or wears it. A
    /// change to the one time needs the other, or the thing would be seen twice or not at all.
    /// </summary>
    public Node V3() => TellAndTest(words).On(Tablecloth).ToldOn(
        // It loses its skin.
        Unpacks("🥔", Panda().Does(Pose.Eat, 1).Gets("🥔", 1),
            Enumerable.Range(0, 4).Select(i => Oval(60 + i * 20, -80, 90, 26, "#B07A45").Turned(i * 40)
                .Comes(1.4f + i * .5f)
                .Moves(-60 + i * 70, -330, 1.5f + i * .5f, .5f))),
        Unpacks("🧅", Panda().Gets("🧅", 1).Does(Pose.Cry, 1.9f),
            Pic(Sorry, -130, -250, 200).Comes(1.9f)),
        // A flute!
        Unpacks("🌽", Panda().Does(Pose.Drink, 1).Gets("🌽", 1).Feels(Feeling.Content, 1),
            Pic("🎵", 420, 150, 130).Comes(1.5f).Moves(560, 330, 1.5f, 3),
            Pic("🎶", -60, 200, 150).Comes(2.2f).Moves(-170, 380, 2.2f, 3)),
        Unpacks("🌿", Panda().Does(Pose.Eat, 1).Gets("🌿", 1).Feels(Feeling.Content, 1).Does(Pose.Sneeze, 2.6f)),
        Unpacks("pot", Panda(1).Does(Pose.Cheer, 1).Wears("pot", 1).Does(Pose.Dance, 1.8f)),
        Unpacks("soup", Panda().Gets("soup", 1).Feels(Feeling.Sings, 1.4f),
            Pic("💨", -40, 20, 170).Comes(1.7f).Moves(-330, 80, 1.8f, .8f).Leaves(2.7f),
            Pic("💨", -40, 20, 170).Comes(2.9f).Moves(-330, 80, 3, .8f).Leaves(3.9f)));

    /// <summary>
    /// Question 0 only introduces the pot, so food[n - 1] belongs to question n. The hand shows
    /// potato and onion, and the child begins with corn at question 3, which is why the corn line
    /// says whose turn it is.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] food =
        [
            ("potato", "🥔", "First, a potato."),
            ("onion", "🧅", "Now an onion."),
            ("corn", "🌽", "It's your turn! Put the corn into the pot."),
            ("herb", "🌿", "Now a green herb."),
            ("carrot", "🥕", "I like carrots. A carrot, please!"),
            ("tomato", "🍅", "And a red tomato."),
            ("salt", "🧂", "A little salt, and the soup is ready!"),
        ];
        // The foods wait in the pot under the names of their cards, which is how the part finds
        // the one to show. With seven of them in a pot of 720 they stand about 64 apart, from -191
        // for the potato to 191 for the salt, and in turn 122 and 94 high.
        var pot = Pot(430, 20, 720, [.. food.Select(f => (f.Name, f.Picture))]);
        // The hand and the pot must be given: the tutorial moves the one to the other, and each
        // question starts by putting the hand away.
        var part = new C2_L14_V4
        {
            isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem, cookTrans = pot, cursorObj = Finger(),
            problems = [Ask("Let's cook soup! Here is the pot."), .. food.Select(f => Ask(f.Line, $"{f.Name},pot"))],
        };
        // The pot is the only place, and its group is named "pot", the word after the comma in the
        // answers.
        PlacesFor(part, pot);
        // Which food lies at each position: corn, potato, tomato, then herb, salt, onion, then
        // carrot. Each index from 0 to 6 has to be here once; without its card a question could
        // not be answered.
        int[] order = [2, 0, 5, 3, 6, 1, 4];
        // Three in a row: x is -800, -565 or -330, and whole-number division gives the rows y 235,
        // 0 and -235. The seventh card lies alone in the lowest row, which leaves room for the
        // mouse.
        var table = CardsToDrag(part, [.. order.Select(i => (food[i].Name, food[i].Picture))], 205, i => new(-800 + i % 3 * 235, 235 - i / 3 * 235));
        // Works on the cards CardsToDrag has just made, so it can't come before that call.
        foreach (var card in part.dragItemList) card.Add(Later("right", Pic("✅", 70, -70, 80)));
        // How many foods are taken here decides how many questions are demonstrated. Each item
        // holds the real card, found by name; Find gives null when no name fits, and the part
        // would then fail as soon as it shows that card.
        part.items = [.. food[..2].Select(f => new C2_L14_V4_Item { fObj = Array.Find(part.dragItemList, c => c.Name == f.Name), sObj = pot })];
        (part.firstObj, part.secondObj) = (part.items[0].fObj, pot);
        // Who smells the soup when it's ready?
        pot["salt"].Add(Friend("bear", 700, size: 1.2f, y: -480).Feels(Feeling.Hungry).Walks(250));
        // The boards lie in the gaps between the rows of cards, at about 117 and -118. The hand
        // comes last, so it is seen above the cards it carries. The bear isn't listed, because he
        // hangs under the salt in the pot and comes into view with it, the last ingredient.
        return Scene(part,
            new Backdrop(Place.Kitchen),
            Panel("cupboard", -565, 5, 760, 750, "#C98E5C",
                Panel("inside", 0, 0, 706, 696, "#9A6844"),
                Box(0, 112, 706, 22, 0, "#C98E5C"),
                Box(0, -123, 706, 22, 0, "#C98E5C")),
            // Somebody small has a look from the lowest shelf.
            Friend("mouse", -445, Pose.Clap, .42f, -345).Feels(Feeling.Hungry),
            pot,
            table,
            part.cursorObj);
    }

    /// <summary>
    /// The third text of each entry names only what changes, and the rest stays as it was. The pot
    /// comes in with the first line and stands until the last, where the legs take its place; so a
    /// line that is taken out may leave a thing standing that it should have sent away. The table
    /// is at x -40, under the pot.
    /// </summary>
    public Node V5() => Dialogue(
        ("bear hungry at -500", "Mmm! What's in the pot, Pip?", "pot at -40 -5 size 1.4, pip at 320, mouse at 700"),
        ("pip happy 🥄", "Soup! Corn, herbs and an onion!", "🌽 at -150 190 size .6, 🌿 at -40 230 size .6, 🧅 at 70 190 size .6"),
        ("mouse worried", "Onions? Do you like onions, Bear?", "🌽 goes, 🌿 goes, 🧅 at -330 -40 size .7"),
        ("bear cries eats 🧅", "Yes, I do! I'm so happy!", "🧅 goes, mouse surprised"),
        ("pip happy points", "Here you are, Mouse.", "soup at 640 -235 size 1.3, mouse surprised at 760"),
        ("mouse effort", "Thank you! It's very hot!", "soup turns 8, pip laughs"),
        ("bear hungry holds", "My bowl is empty. More, please!", "soup turns 0, plain-bowl at -500 -60 size .8 turns 180, mouse yummy"),
        ("pip surprised", "Oh! There's no more soup!", "bear surprised stands at -300, plain-bowl goes, pot turns 160 up 60, soup goes"),
        ("bear goes at -210", "Wait! I can wash the pot!", $"pot goes, {Legs} at -40 10 size 1.7, pip laughs, mouse laughs"))
        .Behind(Table(-40, Ground, 420, 210));

    // Fox unloads his cart, and everything rolls over the farm.
    public Node V6()
    {
        // The three onions start from one middle and roll apart to 190, 80 and -70. They are
        // listed from small to large.
        static Node Onion(float size = 230) => Pic("🧅", -20, -75, size);
        // It stays in its place and only shakes, while the mouse runs up from the right.
        static Node Corn() => Pic("🌽", 200, -235, 290);
        // In play there are two of them, which start as one and part to 330 and 510: one for me,
        // one for you.
        static Node Herb() => Pic("🌿", 415, -60, 250);
        // It appears again among the moving things although it stands still, because the resting
        // picture gives way while they play; otherwise the bubbles would come from nothing.
        static Node Soup() => Pic("soup", -490, 28, 230);
        // Question and Playing are joined by name. After the name come the middle and size of the
        // area, then the resting picture, then what is seen in play. The dirty potato, for
        // instance, wobbles and leaves at .6, just as the plain one appears in its place.
        return HearAndTap(
        [
            new("potato", Dirty, "Splish, splash! I wash the potato.", "It's dirty! Who needs a bath?"),
            new("onion", "🧅", "An onion has many coats.", "One coat, two coats, and wet eyes!"),
            new("corn", "🌽", "Crunch! The corn is sweet.", "It has so many yellow teeth!"),
            new("herb", "🌿", "One herb for me, one for you.", "Is it grass? Mmm, no! It smells good!"),
            new("pot", "pot", "Clang! Here comes the pot.", "Is it a red hat? No, it's heavy!"),
            new("soup", "soup", "Sh! The soup says blub, blub.", "Is it orange juice? No, it's hot!"),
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
                Friend("fox", -900, Pose.Push).AtIt(),
                Pic("wooden-cart", -560, -170, 440)));
    }

    public Node V7()
    {
        (string Who, int Number, char Letter)[] queue =
            [("mouse", 12, 'B'), ("bear", 5, 'K'), ("owl", 20, 'A'), ("panda", 8, 'S'), ("rabbit", 15, 'F'), ("grandpa", 11, 'M')];
        // The rows are 194 apart, so cards of this height leave a gap of 18.
        const float height = 176;
        var part = new C2_L14_V7
        {
            cards = [.. Enumerable.Range(0, 46).Select(_ => new Card())],
            hereyouare = Spoken("Here you are.", "fox"),
            thanks = [.. queue.Select(q => Spoken("Thank you!", q.Who))],
            rightClip = "fx:right",
            problems = [.. queue.Select(q => q.Who.Asks($"Number {Numbers.Word(q.Number)}, letter {q.Letter}.", $"{q.Number},{q.Letter}"))],
            people = Group("people", 0, 0, 0, 0, queue.Select((q, i) =>
                Friend(q.Who, -262 + i * 215, i == 0 ? Pose.Wave : Pose.Stand, .56f / Role.Of(q.Who).Size, 90))),
            ticket = Group("ticket", -520, 205, 0, 0),
        };
        // The part pairs its cards with these nodes by position, so there must be one for each
        // card in the same order: 20 numbers and 26 letters make the 46 it needs.
        part.cardTransList = [.. part.cards.Select((_, i) =>
        {
            // The border has to equal Highest in C2_L14_V7, which writes the numbers and letters
            // on the cards: index 11 becomes "12", and index 20 becomes "A".
            var isNumber = i < 20;
            // Two rows of ten numbers, or two rows of thirteen letters. Index 11 gives row 1,
            // column 1; index 30, the letter K, gives row 0, column 10.
            var (row, column) = isNumber ? Math.DivRem(i, 10) : Math.DivRem(i - 20, 13);
            // Ten steps of 186 and thirteen of 143 are almost equally wide, 1860 and 1859, so both
            // sets fill the same space.
            var step = isNumber ? 186 : 143;
            // Taking away the middle column centres a row: numbers run from -837 to 837, letters
            // from -858 to 858. The mark for right lies behind the face and the sign for wrong in
            // front of it.
            return Group($"card {i}", (column - (isNumber ? 4.5f : 6)) * step, -50 - row * 194, step - 14, height,
                new Shape { Color = isNumber ? Color.White : "#FFF1C9", Radius = 36, Shadow = 8 },
                RightMark(step - 14, height),
                Group("face", 0, 0, step - 14, height, Text("", 116, 0, 0, step - 14, height, weight: 800)),
                WrongSign(110));
        })];
        // The counter comes after Fox and the people, so they stand behind it. The cards come
        // after the ticket, so a number that is moved there lies on top of it.
        return Scene(part,
        [
            new Backdrop(Place.Street),
            Friend("fox", -760, Pose.Hold, .6f, 90, holds: "soup"),
            part.people,
            Panel("counter", 0, -150, 1900, 470, "#C98E5C", Panel("top", 0, 222, 1900, 40, "#E3B07C")),
            part.ticket,
            .. part.cardTransList,
        ]);
    }

    // From the garden into the pot, and from the pot into the bowl.
    public Node V8()
    {
        // It lies by the red flag, which the clue about planting depends on; move the two
        // together.
        static Node Potato() => Pic("🥔", -420, -205, 185);
        // The look is passed in, so that the plain onion at rest and the crying one in play share
        // one place and size.
        static Node Onion(Sprite look) => Pic(look, -235, -200, 190);
        // The butterfly comes down just above it, at -20 and -40, so it has to follow if the herb
        // is moved.
        static Node Herb() => Pic("🌿", -40, -175, 220);
        // The two leaves start 80 to the left and right of its middle and fall away to both sides.
        static Node Corn() => Pic("🌽", 170, -130, 330);
        // In play the mouse is listed before the bowl, so it comes up from behind it.
        static Node Soup() => Pic("soup", 830, -20, 240);
        // Ten clues for six things, so some are asked for twice; each answer must be the name of a
        // Playing above. The clues look back at the other scenes: number twelve is the mouse in
        // V7, and the red flag is where the potato goes in V2. If those change, the clues must
        // change too.
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [
                Host(),
                Friend("fox", -180, Pose.Cry, .62f, -230),
                Box(-340, -90, 12, 330, 5, "#A9704A"),
                Cut("M 0 0 V 100 L -120 50 Z", 10, Color.Red).At(-405, 30),
                Table(660, Ground, 580, 225),
            ],
            [
                Playing("potato", -420, -205, 180, 190, Potato(), Potato().Bobs(0, 60, .1f), Pic("🌱", -420, -80, 150).Comes(.5f)),
                Playing("onion", -235, -200, 190, 190, Onion("🧅"),
                    Onion(Sorry).Wobbles(9, .1f).Wobbles(9, .8f),
                    Pic("💧", -310, -170, 60).Moves(-380, -300, .2f, .6f),
                    Pic("💧", -160, -170, 60).Moves(-100, -300, .4f, .6f)),
                Playing("herb", -40, -175, 200, 220, Herb(),
                    Herb().Wobbles(16, .1f).Wobbles(16, .8f),
                    Pic("🦋", 300, 420, 130).Moves(-20, -40, .1f, .8f)),
                // It takes off its green coat.
                Playing("corn", 170, -130, 270, 330, Corn(),
                    Corn().Bobs(0, 70, .1f).Bobs(0, 40, .8f),
                    Pic("🍃", 90, -200, 160).Moves(-30, 130, .1f, 1).Turns(-200, .1f, 1),
                    Pic("🍃", 250, -200, 160).Moves(360, 150, .1f, 1).Turns(200, .1f, 1)),
                // Somebody wants to wash it.
                Playing("pot", 530, 50, 320, 300, Pic("pot", 530, 50, 340), Pic(Legs, 530, 130, 480).Wobbles(5, .2f).Wobbles(5, .8f)),
                Playing("soup", 830, -20, 240, 200, Soup(),
                    Pic("🐭", 830, 20, 150).Moves(830, 110, .1f, .3f).Wobbles(10, .5f),
                    Soup(),
                    Pic("🥄", 905, 60, 130).Turned(60).Comes(.3f)),
            ],
            ("Take off its green coat. It's yellow!", "corn"),
            ("Fox's eyes are wet. Pip's, too!", "onion"),
            ("Stop, Bear! Your head is in it!", "pot"),
            ("We plant it at the red flag.", "potato"),
            ("Number twelve wants it. It's hot!", "soup"),
            ("It's green, and it's very thin.", "herb"),
            ("I have an onion. Where is it?", "onion"),
            ("Here you are! Take your spoon.", "soup"),
            ("It's brown, and it has no coat.", "potato"),
            ("Splash! Everything goes in here.", "pot"))
            .Lying(Box(-125, -315, 790, 130, 60, "#5C3F2B", "#4A3020")), Grows.Tree);
    }
}
