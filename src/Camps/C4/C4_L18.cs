using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>A boat of paper squares and triangles sails across the bath, until Bear gets in.</summary>
public sealed partial class C4_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A triangle has three corners", "📐");

    public override Place[] Places =>
    [
        Place.Bathroom,
        Place.Room,
        Place.Park,
        Place.Classroom,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Bathroom,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "pip", "fox", "owl", "mouse", "jun", "mouse", "bear"];

    public override Word[] Words =>
    [
        new("corner", "paper corner", "This is a corner. Ouch! It's sharp.", "A triangle has three of them. What are they?"),
        new("diamond", "paper diamond", "The diamond looks like a kite.", "It looks like a kite. What is it?"),
        new("oval", "paper oval", "The oval is long and round.", "It has no corners, and it looks like an egg. What is it?"),
        new("cube", "paper cube", "The cube looks like a box.", "It looks like a box. What is it?"),
        new("line", "paper line", "I can draw a long line.", "I draw it with a pencil and a ruler. What is it?"),
    ];

    public override Phrase[] Phrases => ["A square has four corners.", "Is it an oval?"];

    public override Phrase[] Tale => ["The friends build a paper boat from squares and triangles.", "It sails across the bath, until Bear gets in."];

    // A bath as wide as the stage. Whoever is in it stands behind its edge and below the water.
    static Node Bath(params IEnumerable<Node> inside) => View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.3f, 0, 60,
    [
        Near("long bath", 0, -190, 1850), .. inside.Where(n => n.Name != "front"), Near("long bath front", 0, -190, 1850), .. inside.Where(n => n.Name == "front"),
    ]);

    public Node V1() => Story(
        ([("pip", "Look, Fox! I have a square and a triangle."), ("fox", "I have a diamond! And an oval! And a line!")],
            View(new(Place.Room), 1.3f, 0, 40,
                Table(20, Foot, 1160, 210, "#8FD3F5"),
                Friend("pip", -760, Pose.Cheer, 1.1f, Foot), Friend("fox", 800, Pose.Cheer, 1.05f, Foot),
                Big("paper square", -400, -85, 260).Comes(1.6f),
                Big("paper triangle", -130, -85, 260).Comes(2.4f),
                Big("paper diamond", 130, -80, 290).Comes(4.6f),
                Big("paper oval", 400, -130, 280).Comes(5.4f),
                Scenic.Cord("#F0524B", 26, new(-640, 170), new(680, 170)).Comes(6.2f))),
        ([("pip", "A square has four corners. One, two, three, four!"), ("fox", "And a triangle has three. Ouch! That one is sharp!")],
            Page(Place.Room,
                Friend("pip", -720, Pose.Point),
                PaperBoat.Counted("square", -300, -110, 440, 1.6f),
                PaperBoat.Counted("triangle", 230, -110, 440, 5),
                Friend("fox", 700, Pose.Point).Does(Pose.Jump, 7).Feels(Feeling.Surprised, 7))),
        ([("fox", "What can we make?"), ("pip", "Let me think … Yes! It's a boat!")],
            Page(Place.Room,
                Friend("fox", -660, Pose.Think).Does(Pose.Cheer, 5),
                PaperBoat.Building(0, 60, 780, .8f),
                Friend("pip", 680, Pose.Think).Does(Pose.Cheer, 4.2f))),
        ([("mouse", "I'm the captain! Off we go!"), ("fox", "It can float! It sails across the bath!")],
            Bath(Group("boat", -560, 70, 560, 560,
                Big("paper boat", 0, 0, 560),
                Friend("mouse", 155, Pose.Wave, .5f, -115)).Moves(330,
                70,
                1.2f,
                6).Turns(4,
                1.4f,
                1).Turns(-4,
                2.8f,
                1.2f).Turns(4,
                4.4f,
                1.2f).Turns(0,
                6,
                1).Sounds("fx:splash",
                1.2f))),
        ([("bear", "A bath! I want to come in, too!"), ("mouse", "No, Bear! Nooo!")],
            Bath(Group("boat", 200, 70, 560, 560,
                Big("paper boat", 0, 0, 560),
                Friend("mouse", 155, Pose.Cheer, .5f, -115)).Turns(26, 3, .4f).Moves(430, 170, 3, .5f).Moves(500, -60, 3.6f, 1),
                Friend("bare bear", -1250, Pose.Cheer, 1, -330).Moves(-500, -190, 1.2f, .8f).Moves(-330, -330, 2.5f, .5f).Sounds("fx:splash", 2.9f),
                Big("💦", -620, 60, 330).Comes(3),
                Big("💦", -40, 90, 330).Comes(3.1f))),
        ([("mouse", "Bear! Where is our boat?"), ("bear", "It's on my head. Look, I have a new hat!")],
            Bath(
                Friend("bare bear", -130, Pose.Stand, 1.1f, -430).Does(Pose.Cheer, 3.6f),
                Big("paper boat", -130, 405, 250).Turns(10, 3, .4f).Turns(-8, 3.5f, .4f),
                Named("front", Friend("mouse", 560, Pose.Point, 1.2f)),
                Big("🫧", -600, 60, 230),
                Big("🫧", 300, 130, 170))));

    // What looks like the shape comes in, and Fox is in its way.
    public Node V2()
    {
        Node Told(int word, Pose pip, params IEnumerable<Node> comes) => Group("page", 0, 0, World.Width, World.Height,
            [Friend("pip", -720, pip, 1.3f), Pic(Words[word].Picture, -230, -80, 430), Sign(Words[word].Text, -230, 300, 100), .. comes]);
        Node[] pages =
        [
            Told(0, Pose.Shout,
                Table(290, Ground, 420, 230),
                Friend("fox", 1150, Pose.Run, 1.25f).Moves(650, Ground, .3f, 1).Does(Pose.Fall, 1.4f).Does(Pose.SitOnTheGround, 2.3f).Feels(Feeling.Cries, 2.6f),
                Pic("💥", 490, -130, 190).Comes(1.3f).Leaves(2.6f).Sounds("fx:bounce", 1.3f)),
            Told(1, Pose.PointUp,
                Pic("🪁", 1150, 420, 400).Moves(330, 200, .4f, 1.6f).Turns(-14, 2, .6f).Turns(10, 2.8f, .6f),
                Friend("fox", 1150, Pose.Run, 1.25f).Moves(680, Ground, .8f, 1.2f).Does(Pose.PointUp, 2.1f)),
            Told(2, Pose.Point,
                Pic("🥚", 1200, -210, 280).Moves(290, -210, .4f, 1.8f).Turns(720, .4f, 1.8f),
                Friend("fox", 1350, Pose.Run, 1.25f).Moves(680, Ground, .8f, 1.4f).Does(Pose.Clap, 2.3f)),
            Told(3, Pose.Ears,
                Friend("fox", 720, Pose.Stand, 1.25f).Feels(Feeling.Surprised, .6f).Does(Pose.Jump, 1),
                Pic("📦", 320, 800, 380).Moves(320, -165, .4f, .6f).Sounds("fx:bounce", .95f)),
            Told(4, Pose.Clap,
            [
                Scenic.Box(330, -250, 620, 24, 12, "#2F7FD6").Comes(.6f),
                Pic("✏️", 60, -160, 230).Floating().Moves(640, -160, .5f, 1.4f),
                Friend("fox", 780, Pose.Think, 1.2f).Feels(Feeling.Surprised, 1.6f),
            ]),
        ];
        return On(Place.Room, Story([.. Words.Zip(pages, (word, page) => (word.Sentence, page))]));
    }

    // The bath is full, and with every miss Bear comes a little nearer.
    public Node V7()
    {
        const string line = "Spell the words! But be careful: Bear wants to get in.";
        (string Text, Sprite Picture)[] spelled =
        [
            ("line", PictureOf("line")),
            ("oval", PictureOf("oval")),
            ("cube", PictureOf("cube")),
            ("corner", PictureOf("corner")),
        ];
        const float middle = -410, wide = 158;
        var part = new C4_L18_V7
        {
            init_str = line,
            init_clip = Spoken(line),
            problems = [.. spelled.Select(w => Ask($"Spell the word {Marked(w.Text)}.", $"{w.Text},{w.Text}"))],
        };
        var places = spelled.Select(w => w.Text.Select(letter => Gap($"{letter}", 150, 160)).ToArray()).ToArray();
        var letters = spelled.Select(w => w.Text.Order().Select(letter => DragCard($"{letter}", 150, 160)).ToArray()).ToArray();
        part.slotItems = [.. places.SelectMany(p => p).Select(p => new Card { _identifier = p.Name })];
        part.slotItemList = [.. places.SelectMany(p => p)];
        part.dragItems = [.. letters.SelectMany(l => l).Select(l => new Card { _identifier = l.Name })];
        part.dragItemList = [.. letters.SelectMany(l => l)];
        part.slot_objs = [.. spelled.Select((w, i) => Group(w.Text, middle, 0, 0, 0, Panel("picture", 0, 330,
            300, 300, Color.White,
            new Springy(),
            Pic(w.Picture, 0, 0, 240)),
            Group("places", 0, 60, 0, 0, places[i].Zip(SideBySide(w.Text.Length, wide), (place, x) => place.At(x, 0)))))];
        part.letter_objs = [.. letters.Select((row, i) => Group($"letters of {spelled[i].Text}",
            middle, -200, 0, 0,
            row.Zip(SideBySide(row.Length, wide), (card, x) => Home(card, x))))];
        foreach (var later in part.slot_objs.Skip(1).Concat(part.letter_objs.Skip(1))) later.Hide();
        part.ships = [.. Enumerable.Range(0, 5).Select(hits =>
        {
            // With each mistake Bear's diving board is nearer to the water.
            var boat = Pic("paper boat", -140 + hits * 10, 40 - hits * 52, 500);
            boat.Angle = hits * 7;
            var stage = Group($"hits {hits}", 0, 0, 800, 820, new PopUp(), Flat("board", 280, -40 - hits * 44, 300, 30, "#F2A93B", 12), Friend("bare bear", 245, Pose.Cheer, .68f, -26 - hits * 44).Floating(), boat);
            return hits == 0 ? stage : Later(stage);
        })];
        part.gameover = Later(Cover("game over", Color.Ink.Fade(.4f), Panel("sign", 0, 30, 1136, 640, Color.White, new PopUp(), Pic("🐻", -130, 150, 210), Pic("paper boat", 130, 150, 210),
            Text("Splash! Bear is in the bath.", 72, 0, -20, 940, weight: 800), TextButton("again",
                "Try again", 0, -165, 460, 150, Color.Green, part.Btn_TryAgain))));
        return On(Place.Bathroom, Scene(part, [.. part.slot_objs, .. part.letter_objs,
            Panel("window", 520, 60, 840, 860, Color.White),
            Group("bath", 520, 60, 800, 820,
            [
                new Mask { Radius = 36 },
                new Shape { Color = "#DDF4FA", Bottom = "#BDE6F2" },
                .. part.ships,
                Flat("water", 0, -295, 800, 260, Color.Blue.Lighter(.2f).Fade(.86f), 0),
                .. SideBySide(4, 190).Select((x, i) => Pic("🫧", x, -340 + i % 2 * 70, 130)),
            ]),
            part.gameover]));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("melting ice", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 70 190 Q 80 90 190 100 H 350 Q 440 90 446 190 L 470 420 Q 470 470 400 466 H 110 Q 40 470 44 420 Z", "#D6F4FF",
                "#7CCBF8");
            Drawn.Line(canvas, "M 120 190 Q 130 146 190 146 M 110 250 V 300", "#FFFFFF", 22);
        });
        Sprite.Paint("oval of ice", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 256 A 236 160 0 0 1 492 256 A 236 160 0 0 1 20 256 Z", "#D6F4FF", "#7CCBF8");
            Drawn.Line(canvas, "M 96 236 Q 130 170 220 156", "#FFFFFF", 24);
        });
    }
}
