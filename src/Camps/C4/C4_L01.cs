using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>It is the first day of school, and Pip's things are all over the house.</summary>
public sealed class C4_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My school things", "🎒");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Room,
        Place.SchoolYard,
        Place.Shop,
        Place.Hills,
        Place.Classroom,
        Place.Bedroom,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["pip", "fox", "rabbit", "owl", "mouse", "owl", "fox", "pip"];

    public override Word[] Words =>
    [
        new("notebook", "📓", "I write in my notebook.", "What do I write in?"),
        new("pencil case", "pencil case", "My pencils are in my pencil case.", "Where are my pencils?"),
        new("glue", "glue", "The glue is sticky!", "What is in the bottle?"),
        new("paintbrush", "🖌️", "I paint with my paintbrush.", "What do I paint with?"),
        new("sticker", "sticker", "This sticker is for you!", "What can I put on my T-shirt?"),
    ];

    public override Phrase[] Phrases => ["This is my pencil case.", "Touch the glue and the ruler."];

    public override Phrase[] Tale => [("It is the first day of school, and Pip's schoolbag is empty.", "✏️"), ("Fox finds her things all over the house.", "✏️")];

    public Node V1() => Story(
        ([("pip", "My first day at school! But my schoolbag is empty!"), ("fox", "Don't worry, Pip! I can find your things.")],
            Page(Place.Bedroom,
                Friend("pip", -430, Pose.Cheer).Does(Pose.Stand, 2.4f).Feels(Feeling.Worried, 2.4f),
                Big("🎒", 0, -190, 300).Turns(180, 3.4f, .6f),
                Friend("fox", 1150).Walks(450, 3))),
        ([("fox", "Your pencil case is in the fridge!"), ("pip", "My pencils like it cold.")],
            Page(Place.Kitchen,
                Fridge(0, Ground, "🥛", "pencil case", "🧀").Opened(),
                Friend("fox", -560, Pose.Point),
                Friend("pip", 1100).Walks(560, 2))),
        ([("fox", "Here is the glue. It's in the bath!"), ("fox scared", "Help! My hands are sticky!")],
            Page(Place.Bathroom,
                Big("🛁", 180, -140, 560),
                Friend("fox", -700).Walks(-250, .3f).Gets("glue", 1.8f).Does(Pose.Pull, 3.4f),
                Big("💧", 90, 90, 110).Comes(3))),
        ([("pip", "Panda! You are sleeping on my notebook!"), ("panda", "It's a good bed.")],
            Page(Place.LivingRoom,
                Flat("pages", 120, -268, 590, 44, Color.White, 10),
                Flat("cover", 120, -240, 620, 20, "#5B3F86", 10),
                Flat("cover", 120, -296, 620, 20, "#5B3F86", 10),
                Friend("panda", 120, Pose.Sleep, y: -205),
                Big("💤", 400, 250, 170).Leaves(3.5f),
                Friend("pip", -900).Walks(-480, .3f).Does(Pose.Point, 1.5f))),
        ([("mouse", "I'm sweeping the floor with your paintbrush."), ("pip", "That's a paintbrush, Mouse, not a broom!")],
            Page(Place.Kitchen,
            [
                // The brush was still wet.
                .. Enumerable.Range(0, 18).Select(i => Flat("red line", -700 + i * 50, Ground + 8, 62, 22, Color.Red, 11).Appears(.7f + i * .15f)),
                Friend("mouse", -560, Pose.Sweep, 1.4f, holds: "🖌️").Moves(290, Ground, .4f, 2.8f),
                Friend("pip", 700, Pose.Eyes).Feels(Feeling.Surprised).Does(Pose.Point, 3.2f),
            ])),
        ([("pip", "Notebook, glue, paintbrush! But where is my sticker?"), ("fox", "I can't see it. Can you see it?")],
            Page(Place.SchoolYard,
                Friend("pip", -420, holds: "🎒"),
                Friend("fox", 380, Pose.Think),
                Big("sticker", 380, -100, 130).Comes(3),
                Friend("rabbit", 1150).Walks(760, 3.4f).Does(Pose.Laugh, 4.6f))));

    // What lies on the desk is told there, and found there.
    public Node V2()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, string Told, string Asked)[] things =
        [
            ("notebook", PictureOf("notebook"), -330, -60, 270, "This is my notebook. I write in it.", "I want to write a story. Tap the notebook!"),
            ("pencil case", PictureOf("pencil case"), 0, -55, 280, "This is my pencil case. It's blue.", "Where are all my pencils?"),
            ("glue", PictureOf("glue"), 290, -55, 260, "This is my glue. Oh, it's sticky!", "My paper is in two pieces! I need the glue."),
            ("paintbrush", PictureOf("paintbrush"), -190, 270, 240, "This is my paintbrush.", "I want to paint the sun. What do I need?"),
            ("ruler", "📏", 130, 270, 240, "And this is my ruler. It's long.", "How long is my tail? Tap the ruler!"),
        ];
        var part = new C4_L01_V2
        {
            clickguide = "Now it's your turn. Listen and tap!",
            clickAudio = Spoken("Now it's your turn. Listen and tap!", "fox"),
            introSectionCount = things.Length - 1,
            answerList = ["ruler", "notebook", "glue", "pencil case", "paintbrush"],
            rightAudio = "fx:right",
        };
        Tell(part, [.. things.Select(t => t.Told), .. part.answerList.Select(name => things.First(t => t.Name == name).Asked)]);
        Node[] nodes = [.. things.Select(t => Tappable(t.Name, t.Picture, t.X, t.Y, t.Size, part.buttonCallBack,
            RightMark(t.Size, t.Size),
            WrongSign(t.Size * .6f)))];
        // Each does something when it is found or told about.
        Node[] does =
        [
            Pic("clean notebook", 0, 0, 300),
            AsOne(Pic("✏️", -70, 110, 120).Bobs(0, 70, .1f), Pic("🖍️", 70, 110, 120).Bobs(0, 70, .3f)),
            AsOne(Pic("📄", 130, -60, 150), Pic("💧", 60, -20, 70).Comes(.2f)),
            Pic("🌞", 40, 90, 170).Comes(.2f),
            AsOne(
                Enumerable.Range(1, 5).Select(i => Text($"{i}", 60, i * 56 - 168, 150, 60, color: Color.Blue, weight: 800).Comes(i * .15f))),
        ];
        foreach (var (node, act) in nodes.Zip(does)) node["right"].Add(act);
        nodes[0]["right"].Show();
        return On(Place.Room, Scene(part,
        [
            .. nodes,
            Flat("shelf", -30, 138, 640, 26, "#B97B4B", 12),
            Table(0, Ground, 1060, 165),
            Host(),
            Flat("stool", 760, -205, 210, 36, "#E8685A", 18),
            Flat("leg", 690, -280, 28, 130, "#A9704A", 10),
            Flat("leg", 830, -280, 28, 130, "#A9704A", 10),
            Friend("pip", 760, Pose.Sit, .95f),
        ]));
    }

    public Node V3() => Dialogue(
        ("rabbit points", "Hello, Bear! Is this your pencil case?", "fat pencil case at 160 -205, ten biscuits at 160 -215 size .3 goes"),
        ("bear proud", "Yes, it is. Open it!"),
        ("rabbit surprised kneels at -110", "There are no pencils in it!",
            "fat pencil case becomes open pencil case, ten biscuits comes at 370 -275 size .75 turns -360, bear happy"),
        ("bear eats 🍪", "No. But there are ten biscuits!"),
        ("rabbit worried kneels 🍪", "You can't write with a biscuit!", "notebook with crumbs at 160 -200, fat pencil case goes, ten biscuits goes"),
        ("bear yummy kneels at 440", "Mmm! Your notebook tastes good.",
            "notebook with crumbs becomes clean notebook, rabbit surprised stands at -260"),
        ("rabbit happy holds ✏️", "This pencil is for you, Bear."),
        ("bear yummy kneels ✏️",
            "Thank you! Now I can make more biscuits!", "notebook with crumbs becomes notebook with biscuits, rabbit happy claps"));

    // Owl's workshop: each thing does what it is for, and waits again.
    public Node V4()
    {
        (string Name, Node Spot)[] things =
        [
            Thing("notebook", -330, 190, 270, Pic("📓", 0, 0, 270), Pic("clean notebook", 0, 0, 300)),
            Thing("glue", -20, 195, 250,
                Pic("glue", 0, 0, 250),
                Pic("glue", 0, 40, 250).Turned(130),
                Figure("⚪", -120, -70, 50).Comes(.3f),
                Figure("⚪", -130, -110, 60).Comes(.6f)),
            Thing("pencil case", 300, 180, 280,
                Pic("pencil case", 0, 0, 280),
                Pic("✏️", -60, 40, 130).Bobs(0, 130, .1f),
                Pic("🖍️", 60, 40, 130).Bobs(0, 130, .3f),
                Pic("pencil case", 0, 0, 280)),
            Thing("schoolbag", 680, 190, 290, Pic("🎒", 0, 0, 290), Pic("🎒", 0, 0, 290).Bobs(0, 90, .1f).Wobbles(14, .1f)),
            Thing("ruler", -360, -170, 240, Pic("📏", 0, 0, 240), Pic("📏", 0, 0, 290).Turns(-45, .1f, .4f)),
            Thing("paintbrush", -20, -170, 250,
                Pic("🖌️", 0, 0, 240),
                Flat("red", -20, -60, 230, 34, "#FF6B6B", 17).Appears(.2f),
                Flat("yellow", -20, -94, 230, 34, "#FFC93C", 17).Appears(.5f),
                Flat("blue", -20, -128, 230, 34, "#3D9BFF", 17).Appears(.8f),
                Pic("🖌️", 60, 30, 240).Wobbles(16, .1f).Wobbles(16, .6f)),
            Thing("sticker", 310, -170, 230, Pic("sticker", 0, 0, 230), Pic("sticker", 0, 0, 270).Turns(360, .1f, .8f)),
            Thing("scissors", 670, -170, 250,
                Pic("✂️", 0, 0, 240),
                Pic("✂️", -50, 0, 240).Wobbles(20, .1f).Wobbles(20, .6f),
                Figure("⭐", 110, -30, 130).Comes(.7f)),
        ];
        var part = new C4_L01_V4();
        var scene = part.LooksFor(Place.Shop,
            [
                new Backdrop(Place.Shop) { IsCalm = true },
                Host(),
                Flat("shelf", 180, 40, 1420, 36, "#C98E5C", 12),
                Flat("table", 180, -318, 1460, 50, "#A9704A", 16),
                Flat("mat", 180, -170, 1420, 260, "#DDF3E4", 30),
            ],
            [.. things.Select(t => t.Spot)],
            ("Look! I'm touching the glue and the ruler.", "glue,ruler"),
            ("Now I'm touching the notebook and the sticker.", "notebook,sticker"),
            ("And now the paintbrush and the schoolbag.", "paintbrush,schoolbag"),
            ("Your turn! Touch the pencil case and the glue.", "pencil case,glue"),
            ("Touch the scissors and the ruler.", "scissors,ruler"),
            ("I want to paint in my notebook. Touch two things!", "paintbrush,notebook"),
            ("Touch the schoolbag and the pencil case.", "schoolbag,pencil case"),
            ("You need two things to make a paper star: scissors and glue!", "scissors,glue"),
            ("Touch the sticker and the notebook.", "sticker,notebook"));
        Node Card(string name) => things.First(t => t.Name == name).Spot;
        part.data = [.. part.problems.Take(3).Select(p => p._answer.Split(','))
            .Select(pair => new C4_L01_V4_Data { firstObj = Card(pair[0]), secondObj = Card(pair[1]) })];
        return scene;

        static (string, Node) Thing(string name, float x, float y, float size, Node waits, params Node[] does) =>
            (name, Playing(name, x, y, size, size, Group("", x, y, 0, 0, waits), Group("", x, y, 0, 0, does)));
    }

    // Each thing has its own cupboard, and gets its name there.
    public Node V5() => On(Place.LivingRoom, NameThem(Words, housed: false)).OnceNamed(Cupboards(5, 366, "#8FCDB4"),
        Pic("clean notebook", 0, 0, 300),
        AsOne(Pic("✏️", -50, 90, 120).Bobs(0, 60, .1f), Pic("🖍️", 50, 90, 120).Bobs(0, 60, .3f), Pic("pencil case", 0, -10, 270)),
        AsOne(Pic("glue", 20, 20, 260).Turned(120), Pic("⚪", -90, -90, 50).Comes(.3f)),
        AsOne(Pic("🌈", -20, 0, 260), Pic("🖌️", 70, 30, 200)),
        Pic(Doing("fox", Pose.Hold, "sticker"), 0, 20, 300));

    // The things stand on a shelf, and each gets its name on a plate.
    public Node V6()
    {
        var scene = TapAndSee(Words, Then.FliesHome);
        foreach (var house in scene.Children.Where(c => c.Name == "house").ToArray()) house.Hide();
        foreach (var picture in scene.Children.Where(c => c.Name.StartsWith("picture of", StringComparison.Ordinal)))
        {
            (picture.Get<Shape>()!.Color, picture.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            picture.Zoom = 1.2f;
        }
        return scene.Lying(Group("shelf", 200, 60, 0, 0,
            Flat("board", 0, 0, 1440, 130, "#C98E5C", 22),
            Flat("edge", 0, 58, 1480, 26, "#E2AC76", 12)));
    }

    public Node V7() => Shadows(Words.Saying(
        ("notebook", "My notebook is empty. Let's fill it!"),
        ("pencil case", "The pencil case is fat. It ate ten pencils!"),
        ("glue", "The glue bottle is wearing an orange hat."),
        ("paintbrush", "A paintbrush has soft hair, like Fox."),
        ("sticker", "This sticker shines like the sun.")))
        .ToldOn(
            Told("notebook", Friend("pip", 560, Pose.Draw),
                Big("clean notebook", -120, -90, 560), Pic("🐱", -240, -110, 170).Comes(.8f), Pic("🌻", 0, -110, 170).Comes(1.4f)),
            Told("pencil case", Friend("pip", 600, Pose.Head).Feels(Feeling.Surprised),
                [
                    .. Enumerable.Range(0, 4).Select(i => Pic("✏️", -560 + i * 250, 250, 150).Moves(-100, -60, .2f + i * .35f, .4f).Leaves(.6f + i * .35f)),
                    Big("fat pencil case", -100, -140, 400).Grows(1.25f, .8f, 1.4f),
                ]),
            Told("glue", Friend("pip", 560, Pose.Bow), Big("glue", -100, -90, 470).Turns(16, .8f, .5f).Turns(0, 1.8f, .5f)),
            Told("paintbrush", Friend("fox", 480, Pose.Comb), Big("🖌️", -100, -80, 480).Wobbles(8, .5f).Wobbles(8, 1.5f)),
            Told("sticker", Friend("pip", 560, Pose.Eyes), Pic("🌞", -100, -40, 620).Comes(.8f), Big("sticker", -100, -50, 360)));

    static Node Told(string word, Node friend, params Node[] thing) => Page(Place.Bedroom, [Sign(word, -100, 370, 100), .. thing, friend]);

    // Pip's house without its front wall: everything is again where Fox found it on the first day of school.
    public Node V8()
    {
        const float middle = 215, wide = 460, high = 318, size = .42f;
        Vector2[] rooms = [.. InRows(6, 3, wide, high, middle, -20).Select(at => new Vector2(at.X, at.Y + 24 - high / 2))];
        Node In(int room, string name, Node[] waits, Node[] found) => Playing(name,
            rooms[room].X, rooms[room].Y + 140, wide - 30, high - 30,
            Group("", rooms[room].X, rooms[room].Y, 0, 0, waits),
            Group("", rooms[room].X, rooms[room].Y, 0, 0, found));
        static Node Cold()
        {
            var fridge = Fridge(0, Ground).Opened().At(-30, 0);
            fridge.Zoom = .4f;
            return AsOne(fridge, Pic("🥛", -55, 115, 55), Pic("🧀", 0, 112, 55));
        }
        static Node Book(float y = 24) => Group("notebook", 20,
            y, 0, 0,
            Flat("pages", 0, 0, 260, 30, Color.White, 8),
            Flat("cover", 0, 18, 274, 12, "#5B3F86", 6),
            Flat("cover", 0, -18, 274, 12, "#5B3F86", 6));
        static Node Bed() => Pic("🛏️", 60, 95, 260);
        return Closing(new CardQuizPart().LooksFor(Place.SchoolYard,
            [
                new Backdrop(Place.SchoolYard) { IsCalm = true },
                Host(),
                OpenHouse.Roof(middle, 330, 3 * wide + 70, 100),
                OpenHouse.Rooms(3, 2, middle, -20, 3 * wide, 2 * high),
            ],
            [
                In(0, "pencil case",
                    [Cold(), Pic("pencil case", -30, 206, 104)],
                    [Cold(), Pic("pencil case", -30, 206, 104).Moves(120, 70, .1f, .5f).Grows(1.5f, .1f, .5f)]),
                In(1, "glue",
                    [Pic("🛁", 0, 105, 250), Pic("glue", -60, 160, 110)],
                    [Pic("glue", -60, 160, 110).Bobs(0, 60, .1f).Turns(-60, .2f, .4f), Pic("🛁", 0, 105, 250), Figure("🫧", 70, 230, 80).Comes(.3f)]),
                In(2, "schoolbag",
                    [Bed(), Pic("🎒", 50, 170, 120)],
                    [Bed(), Pic("🎒", 50, 170, 120).Bobs(0, 70, .1f).Bobs(0, 70, .8f)]),
                In(3, "notebook",
                    [Book(), Friend("panda", 20, Pose.Sleep, size, 45), Figure("💤", 150, 210, 80)],
                    [Friend("panda", -110, Pose.Cheer, size, 0), Pic("clean notebook", 90, 90, 220)]),
                In(4, "paintbrush",
                    [Friend("mouse", -40, Pose.Sweep, .55f, 0, "🖌️")],
                    [
                        Friend("mouse", -40, Pose.Sweep, .55f, 0, "🖌️"),
                        Flat("red line", 30, 6, 330, 18, Color.Red, 9).Appears(.2f),
                        Pic("🌈", 110, 200, 150).Comes(.5f),
                    ]),
                In(5, "sticker",
                    [Friend("fox", 0, Pose.Think, size, 0), Pic("sticker", 0, 100, 76)],
                    [Friend("fox", 0, Pose.Cheer, size, 0).Feels(Feeling.Surprised), Pic("sticker", 0, 100, 76).Grows(2, .1f, .4f)]),
            ],
            ("Panda! All its white pages are flat now.", "notebook"),
            ("My fingers are stuck! What is in the bath?", "glue"),
            ("Brrr! My pencils are very cold.", "pencil case"),
            ("Look at your tummy, Fox! It's yellow, and it smiles.", "sticker"),
            ("Mouse, that isn't a broom!", "paintbrush"),
            ("It's lying on my bed. It wants to go to school!", "schoolbag"),
            ("It's next to the milk, and all my pencils live in it.", "pencil case"),
            ("My name is outside, and my stories are inside.", "notebook"),
            ("It has soft hair, and it leaves a red line.", "paintbrush"),
            ("A white drop here, a white drop there. Now it sticks!", "glue")), Grows.House)
            .Ends("pip", "Ding, dong! Come in, everybody!");
    }

    // Bear's pencil case, and what becomes of Rabbit's notebook.

    [ModuleInitializer]
    internal static void Paint()
    {
        const string body = "M 30 266 Q 40 216 120 212 Q 256 196 392 212 Q 472 216 482 266 Q 524 360 488 446 Q 470 496 400 498 H 112 Q 42 496 24 446 Q -12 360 30 266 Z";
        Sprite.Paint("fat pencil case", 512, canvas =>
        {
            Drawn.Fill(canvas, body, "#6CC4FF", "#2F7FD6");
            Drawn.Line(canvas, "M 48 278 Q 256 236 464 278", "#E8F4FF", 18);
            for (var x = 66; x < 460; x += 26) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {Zip(x) - 9} V {Zip(x) + 9}"), "#8FA9C7", 6);
            Drawn.Fill(canvas, "M 424 268 H 458 V 340 Q 441 358 424 340 Z", "#FFD23F", "#F2A93B");
            ((Sprite)"⭐").Paint(canvas, new(176, 312, 336, 472));
        });
        Sprite.Paint("open pencil case", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 36 280 Q 26 130 256 124 Q 486 130 476 280 Z", "#4A9BEA", "#2468B8");
            Drawn.Fill(canvas, body, "#6CC4FF", "#2F7FD6");
            Drawn.Fill(canvas, "M 40 280 Q 256 186 472 280 Q 256 366 40 280 Z", "#17365F", "#234B80");
            ((Sprite)"⭐").Paint(canvas, new(190, 350, 322, 482));
        });
        Sprite.Paint("ten biscuits", 512, canvas =>
        {
            var heap = Enumerable.Range(0, 4).SelectMany(row => SideBySide(4 - row, 122).Select(x => new Vector2(256 + x, 430 - row * 104)));
            foreach (var (i, at) in heap.Index())
            {
                canvas.Save();
                canvas.RotateDegrees(i * 47, at.X, at.Y);
                ((Sprite)"🍪").Paint(canvas, SKRect.Create(at.X - 72, at.Y - 72, 144, 144));
                canvas.Restore();
            }
        });
        Notebook("clean notebook", _ => { });
        Notebook("notebook with crumbs", canvas =>
        {
            for (var i = 0; i < 34; i++) Dot(canvas, 70 + i * 83 % 372, 190 + i * 131 % 210, 5 + i % 4 * 3, i % 3 == 0 ? "#8A5A33" : "#C98E4E");
        });
        // Each is drawn with a pencil.
        Notebook("notebook with biscuits", canvas =>
        {
            foreach (var (x, y) in InRows(10, 5, 76, 108, 256, 290).Select(at => (at.X + Math.Sign(at.X - 256) * 14, at.Y)))
            {
                Drawn.Line(canvas,
                    FormattableString.Invariant($"M {x - 31} {y} A 31 31 0 1 1 {x + 31} {y + 3} A 31 31 0 1 1 {x - 31} {y}"),
                    "#56637F", 7);
                foreach (var (dx, dy) in new[] { (-12, -8), (10, -12), (-4, 12), (14, 8) }) Dot(canvas, x + dx, y + dy, 4, "#56637F");
            }
        });

        static float Zip(float x) => 278 - 21 * (1 - (x - 256) * (x - 256) / (208f * 208));
    }

    static void Dot(SKCanvas canvas, float x, float y, float radius, Color color) =>
        Drawn.Fill(canvas,
            FormattableString.Invariant($"M {x - radius} {y} A {radius} {radius} 0 0 1 {x + radius} {y} A {radius} {radius} 0 0 1 {x - radius} {y} Z"),
            color, color);

    // It lies open before us.
    static void Notebook(string name, Action<SKCanvas> on) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Fill(canvas, "M 6 140 Q 6 120 26 120 H 486 Q 506 120 506 140 V 450 Q 506 470 486 470 H 26 Q 6 470 6 450 Z", "#7B57B5", "#4C3378");
        foreach (var (from, to) in new[] { (26, 252), (260, 486) })
        {
            Drawn.Fill(canvas, $"M {from} 138 Q {(from + to) / 2} 118 {to} 138 V 446 Q {(from + to) / 2} 426 {from} 446 Z", "#FFFFFF", "#EDF2FA");
            for (var y = 190; y < 430; y += 40) Drawn.Line(canvas, $"M {from + 18} {y} H {to - 18}", "#CFE0F5", 4);
        }
        on(canvas);
    });
}
