using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>"Meow!" says a small voice in Panda's flat.</summary>
public sealed class C4_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A kitten in the flat", "🐱");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Park,
        Place.LivingRoom,
        Place.Park,
        Place.Bedroom,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["panda", "panda", "panda", "panda", "pip", "jun", "mouse", "panda"];

    public override Word[] Words =>
    [
        new("flat", "flat", "I live in a flat. It's up on the third floor.", "It's high up in a tall building, and Panda lives in it. What is it?"),
        new("balcony", "balcony", "There are flowers on the balcony.", "Where are the flowers?"),
        new("sofa", "🛋️", "There are two sofas in the living room.", "Where can we sit and watch a film?"),
        new("bath", "🛁", "The bath is full of water.", "Where do you wash your tummy and your feet?"),
        new("toilet", "🚽", "The toilet is next to the bath.", "Where do you go after too much juice?"),
    ];

    public override Phrase[] Phrases => ["There is a kitten in the bath.", "There are two sofas in the living room."];

    public override Phrase[] Tale =>
    [
        "It's raining, so Pip plays in Panda's flat.",
        "\"Meow!\" says a small voice.",
        "They look in every room and find a kitten in the slipper.",
    ];

    static Node Kitten(float x, float y, float size) => Group("kitten",
        x, y, size, size,
        new Springy(),
        Pic("🐱", -size * .2f, size * .1f, size * .55f),
        Pic("slipper", 0, -size * .06f, size));

    // Panda looks out of it.
    static Node Window(float x, float y) => Group("window", x, y, 300, 270, new Shape { Color = Color.White, Radius = 30, Shadow = 10 },
        Group("room", 0, 0, 268, 238, new Mask { Radius = 20 },
            new Shape { Color = "#FFE3B8", Touchable = false },
            Friend("panda", 0, Pose.Wave, .62f, -290)));

    public Node V1() => Story(
        ([("pip", "It's raining! Can I play in your flat, Panda?"), ("panda", "Yes! Come in. I live up here.")],
            Page(
                new Backdrop(Place.Street, Mood.Rain),
                Big("☂️", -175, 195, 460),
                Friend("pip", -330, Pose.Wave),
                Big("🏢", 480, 40, 700),
                Window(480, 165).Comes(2.6f))),
        ([("🐱", "Meow!"), ("pip", "What was that? Is there a kitten in your flat?")],
            Page(
                new Backdrop(Place.LivingRoom, Mood.Rain),
                Friend("panda", 520, Pose.SitOnTheGround, .95f),
                Friend("pip", -420, Pose.Dance).Does(Pose.Listen, 1.2f),
                Big("❓", 60, 280, 190).Comes(1.6f))),
        ([("pip", "She isn't on the sofa."), ("panda", "And she isn't under the sofa. Oh! My old sandwich!")],
            Page(Place.LivingRoom,
                Big("🛋️", 100, -110, 640),
                Friend("pip", -900).Walks(-480, .3f).Does(Pose.Point, 1.8f),
                // He looks under it.
                Friend("panda", 1150).Walks(520, 1.5f).Does(Pose.Crawl, 3).Does(Pose.Kneel, 4.8f).Gets("🥪", 4.8f).Feels(Feeling.Surprised, 4.8f))),
        ([("panda", "Is there a kitten in the bath?"), ("pip", "No, but there are ten ducks in the bath!")],
            Page(Place.Bathroom,
            [
                Big("🛁", 0, -110, 720),
                .. Enumerable.Range(0, 10).Select(i => Big("🦆", (i < 5 ? -170 : -215) + i % 5 * 105, i < 5 ? 40 : -40, 140).Comes(2.2f + i * .12f)),
                Friend("panda", -760, Pose.Think, .9f),
                Friend("pip", 740, Pose.Cheer),
            ])),
        ([("pip", "She isn't on the balcony. There are only flowers."), ("panda", "I'm tired. Where are my slippers?")],
            Page(Place.LivingRoom, Big("balcony", -120, 60, 660), Friend("pip", -700, Pose.Point), Friend("panda", 560).Does(Pose.Think, 3))),
        ([("🐱", "Meow! Meow!"), ("panda", "There is a kitten in my slipper! Hello, little one!")],
            Page(Place.LivingRoom,
                Kitten(0, -150, 430),
                Friend("panda", 620, Pose.Point).Does(Pose.Cheer, 3.4f),
                Friend("pip", -620, Pose.Cheer),
                Big("💛", 160, 250, 170).Comes(3))));

    // His flat without its front wall: he walks from room to room, and in each of them something comes.
    public Node V2()
    {
        (Sprite Thing, Node Comes, string[] Lines)[] rooms =
        [
            ("🛋️", Big("pillow", -835, -165, 120), ["This is my sofa.", "It's soft, and I sleep on it."]),
            ("🛁", Ducks(-325, -80), ["Here is the bath.", "There are ten ducks in it!"]),
            ("🚽", Big("🧻", 85, -60, 100), ["That's the toilet.", "Please close the door!"]),
            ("balcony", Big("🐦", 590, 60, 120), ["And this is the balcony.", "I can see your house from here!"]),
        ];
        var part = new ContentModel_12_06();
        var panda = Friend("panda", 0, Pose.Point, .55f, Ground - 10);
        panda.Get<Actor>()!.IsCarried = true;
        Node[] spots = [.. SideBySide(4, 480).Select(x => Group("spot", x + 135, 0, 0, 0))];
        part.contentUnits = [.. rooms.Select((r, i) => new ContentUnit
        {
            sentenceList = r.Lines,
            clipList = Spoken(r.Lines, "panda"),
            showTrans = [Later(r.Comes)],
            character = [panda],
            characterPosition = [spots[i]],
        })];
        return On(Place.Street, Scene(part,
        [
            .. House,
            .. rooms.Select((r, i) => Furniture(r.Thing, i)),
            .. rooms.Select(r => r.Comes),
            .. spots,
            Group("character", spots[0].Position.X, 0, 0, 0, panda),
        ]));
    }

    static IEnumerable<Node> House => [OpenHouse.Rooms(4, 1, 0, -160, 1900, 760, 235), OpenHouse.Roof(0, 275, 1990, 130)];

    // In the left of each room, on its floor.
    static Node Furniture(Sprite thing, int room) => Pic(thing, -790 + room * 475, -150, 320);

    static Node Ducks(float x, float y) => Group("ten ducks", x, y, 0, 0, InRows(10, 5, 58, 56).Select(at => Big("🦆", at.X, at.Y, 74)));

    public Node V3() => TellAndAsk(
    [
        Taught("flat", "This is my flat. The birds fly past my window!", "It has a door, a kitchen and four rooms."),
        Taught("balcony", "On the balcony I water my flowers.", "Where can I pick a tulip?"),
        new("sofa", "two sofas", "There are two sofas in the living room.", "One for me, and one for my guests. What are they?"),
        new("bath", "kitten in the bath", "There is a kitten in the bath! Her ship is a slipper.", "The kitten is the captain. Where is her ship?"),
        Taught("toilet", "The toilet is next to the bath.", "Knock, knock! Is somebody in there?"),
    ], Telling.Book);

    // First before the tree, then in it.
    public Node V4()
    {
        var talk = Dialogue(
            ("panda thinks left at -480", "Mouse, where do you live?", "mouse at 330 -82 size .8"),
            ("mouse happy waves", "Up here! I have a flat in this tree.", "panda surprised right"),
            ("panda goes", "Is there a bath in your flat?", "mouse surprised at 330 -345, panda's eye at -601 245 size 1.22"),
            ("mouse happy cheers at 300 -215", "Of course! It's a cup.", "cup of foam at 300 -225 size 1.1"),
            ("panda", "And is there a sofa?", "mouse at 300 -215"),
            ("mouse happy jumps at 290 -185", "It's a red sock. Come in!", "cup of foam at 760 -240 size .8, red sock at 330 -255 size 1.1 turns 90"),
            ("panda", "Oops! Only my nose fits.", "panda's eye goes, panda's nose at -330 -90 size 2.1, mouse surprised cheers at 290 -185"),
            ("mouse content sits ☕ at -330 50", "Wonderful! Now there are two sofas in my flat."))
            .From(3, new(Place.LivingRoom));
        talk.Add(Pic("flat in a tree", 330, 40, 980)).Lowered = true;
        return talk;
    }

    // The light goes out in the same four rooms, and two eyes shine.
    public Node V5()
    {
        var scene = SearchWithTorch(
        [
            Taught("sofa", "Here is the sofa. Sit down, Pip!", "Oh! The light is off! I want to sit down. Where is the sofa?"),
            new("kitten", "🐈", "Here you are, little kitten!", "Meow! Where is the kitten?"),
            Taught("toilet", "Thank you! I must be quick!", "I drank a lot of juice. Where is the toilet?"),
            new("lamp", "💡", "Now we have light! Thank you.", "We need light. Where is the lamp?"),
            Taught("bath", "Here is the bath. Splash!", "I can hear the ducks. Where is the bath?"),
        ], Place.Street);
        foreach (var (name, x, y) in new[]
        {
            ("sofa", -770f, -165f),
            ("lamp", -610, 60),
            ("bath", -240, -165),
            ("toilet", 240, -165),
            ("kitten", 720, -165),
        })
            scene[name].Position = new(x, y);
        foreach (var piece in House.Append(Flat("night", 0, 0, 1920, 1080, "#1B2050B0", 0))) scene.Add(piece).Lowered = true;
        return scene;
    }

    // A doll's house, and each room gets its name.
    public Node V6() => NameThem(Words, housed: false).OnceNamed(
        Group("doll's house", 0, 0, 0, 0, OpenHouse.Rooms(5, 1, 0, 155, 1830, 450, 165), OpenHouse.Roof(0, 415, 1890, 100)),
        AsOne(Pic("flat", 0, 0, 280), Pic("🐼", 60, 60, 130)),
        AsOne(Pic("balcony", 0, 0, 280), Pic("🐦", 70, 90, 110).Bobs(0, 40, .1f)),
        AsOne(Pic("🛋️", 0, -10, 280), Pic(Doing("panda", Pose.Sit), 0, 50, 230)),
        AsOne(Pic("🐱", -50, 70, 130), Pic("🛁", 0, 0, 280), Pic("🦆", 40, 60, 80)),
        AsOne(Pic("🚽", 0, 0, 280), Pic("🧻", 60, 100, 90).Bobs(0, 40, .1f)));

    public Node V7() => ChooseTheWord([.. Words.Asking(
        ("flat", "Ding-dong! Come in, and take off your shoes."),
        ("balcony", "It's outside, but it's still at home."),
        ("sofa", "It's soft, and it eats all my pencils."),
        ("bath", "Don't get in with your socks on!"),
        ("toilet", "Please close the lid, or the ducks will fall in.")).Select(w => w with { Picture = $"funny {w.Text}" })]);

    // Somebody is moving: everything stands in the street, and the kitten has tried it already.
    public Node V8()
    {
        static Node Sofa() => Pic("🛋️", 70, -215, 330);
        static Node Tub() => Pic("🛁", 430, -190, 310);
        static Node Throne() => Pic("🚽", 770, -200, 260);
        var scene = Closing(new CardQuizPart().LooksFor(Place.Street,
            [
                new Backdrop(Place.Street) { IsCalm = true },
                Host(),
                Flat("house next door", 560, 90, 620, 640, "#FFD9B0", 24),
                Flat("roof", 560, 405, 700, 70, "#E8685A", 30),
            ],
            [
                Playing("flat", -210, 90, 330, 560,
                    Pic("flat", -210, 40, 700),
                    Pic("flat", -210, 40, 700), Window(-210, 240).Comes(.1f)),
                Playing("balcony", 560, 160, 440, 400,
                    Pic("balcony", 560, 160, 400),
                    Pic("balcony", 560, 160, 400), Pic("🐱", 560, 150, 130).Comes(.1f), Pic("🐦", 720, 260, 110).Bobs(-120, 60, .2f)),
                Playing("sofa", 70, -200, 340, 260,
                    Sofa(),
                    [
                        .. SideBySide(3, 95).Select((x, i) => Pic(i == 0 ? "🐭" : i == 1 ? "🐱" : "🐻", 70 + x, -140, 115).Bobs(0, 50, .1f + i * .15f)),
                        Sofa(),
                    ]),
                Playing("bath", 430, -200, 310, 290,
                    Tub(),
                    Tub(),
                    Group("ten ducks", 420, -120, 0, 0, InRows(10, 5, 58, 52).Select(at => Pic("rubber-duck", at.X, at.Y, 84))),
                    Pic("🐱", 430, -20, 110).Comes(.3f)),
                Playing("toilet", 770, -200, 240, 280, Throne(), Throne(), Pic("🧻", 780, -50, 110).Bobs(0, 150, .1f, .4f)),
                Playing("slipper", -270, -285, 240, 130, Pic("slipper", -270, -285, 210), Kitten(-270, -240, 240)),
            ],
            ("One for my foot, and one for the kitten!", "slipper"),
            ("Quack! Where are ten friends swimming?", "bath"),
            ("Three friends can watch a film on it.", "sofa"),
            ("I'm under the sky, but I'm not in the street.", "balcony"),
            ("All of Panda's rooms are in it. What is it?", "flat"),
            ("Too much juice! Where am I running?", "toilet"),
            ("The floor is cold. What do I put on?", "slipper"),
            ("Tulips live here, high up over the street.", "balcony"),
            ("First it's full of water, then it's full of Panda!", "bath"),
            ("It's long and soft, and Panda sleeps on it.", "sofa")), Grows.House);
        // Who moves in?
        scene["growing"]["friend"].Below<Picture>()!.Sprite = "🐱";
        return scene.Ends("🐱", "Meow! This flat is for me!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // One window of a high house is bright.
        Sprite.Paint("flat", 512, canvas =>
        {
            ((Sprite)"🏢").Paint(canvas, new(0, 0, 512, 512));
            Drawn.Line(canvas, "M 174 130 H 236", "#FFE27A66", 86);
            Drawn.Line(canvas, "M 174 130 H 236", "#FFF1A8", 52);
            ((Sprite)"🐼").Paint(canvas, SKRect.Create(172, 96, 66, 66));
        });
        static void Funny(string word, params Node[] pieces) => Sprite.Paint($"funny {word}", 512, () => Group("", 0, 0, 512, 512, pieces));
        Funny("flat", Pic("flat", 0, 40, 430), Pic("👟", -150, -200, 100), Pic("👢", -30, -200, 100), Pic("slipper", 110, -210, 130));
        Funny("balcony", Pic("balcony", 0, -10, 480), Pic("🌧️", -110, 160, 190), Friend("panda", 70, Pose.Wave, .34f, -160));
        Funny("sofa", Pic("✏️", -120, 90, 130), Pic("🖍️", 0, 120, 130), Pic("✏️", 120, 90, 130), Pic("🛋️", 0, -40, 480));
        Funny("bath", Friend("panda", 0, Pose.Cheer, .5f, -90), Pic("🛁", 0, -60, 460), Pic("🧦", 190, -190, 130));
        Funny("toilet", Pic("🚽", 0, -20, 460), Pic("🦆", -60, 130, 170), Pic("🦆", 60, 190, 150));
        Coats.Dye("red sofa", "🛋️", new(1.9f, .5f, .55f), .1f);
        Sprite.Paint("two sofas", 512, canvas =>
        {
            ((Sprite)"red sofa").Paint(canvas, SKRect.Create(130, -10, 380, 380));
            ((Sprite)"🛋️").Paint(canvas, SKRect.Create(-6, 110, 400, 400));
        });
        Sprite.Paint("kitten in the bath", 512, canvas =>
        {
            ((Sprite)"🐱").Paint(canvas, SKRect.Create(146, 20, 190, 190));
            ((Sprite)"slipper").Paint(canvas, SKRect.Create(106, 40, 270, 270));
            ((Sprite)"🛁").Paint(canvas, new(0, 20, 512, 532));
        });
        Sprite.Paint("flat in a tree", 1024, canvas =>
        {
            ((Sprite)"🌳").Paint(canvas, new(0, 0, 1024, 1024));
            Drawn.Fill(canvas, "M 478 1010 V 900 Q 478 850 512 850 Q 546 850 546 900 V 1010 Z", "#E8685A", "#B53E35");
            foreach (var (x, y) in new[] { (300f, 420f), (512, 150), (724, 420), (290, 610), (734, 610) })
            {
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - 20} {y} H {x + 20}"), Color.White, 96);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - 20} {y} H {x + 20}"), "#FFE27A", 72);
            }
            // The balcony.
            Drawn.Fill(canvas, "M 372 634 H 652 V 664 H 372 Z", "#C98E5C", "#A9704A");
        });
        Coats.Dye("red socks", "🧦", new(1.7f, .3f, .34f), .14f);
        Sprite.Paint("red sock", 512, canvas =>
        {
            canvas.ClipRect(new(0, 0, 512, 512));
            using var one = SKPath.ParseSvgPathData("M 0 0 H 416 V 352 L 336 390 L 317 512 H 0 Z");
            canvas.ClipPath(one, antialias: true);
            ((Sprite)"red socks").Paint(canvas, SKRect.Create(51, -32, 640, 640));
        });
        Sprite.Paint("cup of foam", 512, canvas =>
        {
            Drawn.Line(canvas, "M 400 270 Q 490 250 480 330 Q 460 400 380 390", "#4FA3FF", 34);
            Drawn.Fill(canvas, "M 70 190 H 420 Q 424 480 330 490 H 160 Q 66 480 70 190 Z", "#7CC4FF", "#3D8BE0");
            foreach (var (x, y, size) in new[] { (100f, 180f, 52f), (170, 166, 60), (250, 172, 64), (330, 166, 58), (396, 182, 48) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - size} {y} A {size} {size} 0 0 1 {x + size} {y} A {size} {size} 0 0 1 {x - size} {y} Z"),
                    "#FFFFFF", "#DDF1FF");
        });
        // He looks in, and his eye fills the window.
        Sprite.Paint("panda's eye", 512, canvas =>
        {
            canvas.ClipRoundRect(new SKRoundRect(new(6, 56, 506, 456), 40), antialias: true);
            Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#FFFFFF", "#E4E0F2");
            Drawn.Fill(canvas, "M 96 330 Q 70 150 220 110 Q 380 80 410 230 Q 420 360 300 400 Q 130 440 96 330 Z", "#5A528F", "#37315F");
            Drawn.Fill(canvas, "M 160 256 A 96 96 0 0 1 352 256 A 96 96 0 0 1 160 256 Z", "#FFFFFF", "#EDF2FA");
            Drawn.Fill(canvas, "M 196 262 A 66 66 0 0 1 328 262 A 66 66 0 0 1 196 262 Z", "#3A2A20", "#120C08");
            Drawn.Fill(canvas, "M 220 232 A 20 20 0 0 1 260 232 A 20 20 0 0 1 220 232 Z", "#FFFFFF", "#FFFFFF");
            // The window's frame is around it.
            Drawn.Line(canvas, "M 24 76 H 488 V 436 H 24 Z", "#FFFFFF", 30);
        });
        Sprite.Paint("panda's nose", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 330 Q 0 140 256 130 Q 512 140 502 330 Q 490 500 256 504 Q 22 500 10 330 Z", "#FFFFFF", "#DAD5EC");
            Drawn.Fill(canvas, "M 150 230 Q 160 168 256 166 Q 352 168 362 230 Q 350 320 256 324 Q 162 320 150 230 Z", "#544D86", "#2B2650");
            Drawn.Line(canvas, "M 256 324 V 380 M 156 380 Q 206 440 256 380 Q 306 440 356 380", "#3A3568", 18);
            Drawn.Line(canvas, "M 206 206 Q 230 190 262 192", "#FFFFFF", 14);
        });
    }
}
