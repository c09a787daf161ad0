using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>What goes into Fox's machine today comes out as yesterday. Then Bear finds out how a cake can be eaten twice.</summary>
public sealed class C8_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The time machine", "⏳");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Park,
        Place.Desert,
        Place.Hills,
        Place.River,
        Place.SchoolYard,
        Place.Hospital,
        Place.Meadow,
    ];

    public override string[] Hosts => ["fox", "mei", "dad", "owl", "fox", "pip", "owl", "fox"];

    public override Word[] Words =>
    [
        new("swam", Swam),
        new("rode", Rode),
        new("drew", Drew),
        new("threw", Threw),
        new("caught", Caught),
        new("flew", Flew),
        new("fell", Fell),
        new("drove", Drove),
    ];

    public override Phrase[] Phrases => ["Did you swim yesterday?", "Yes, I swam in the lake."];

    public override Phrase[] Tale => ["Fox built a time machine out of a box.", "\"I swim\" went in, and \"I swam\" came out, all wet."];

    const string Swam = "fox swam with his hat on", Flew = "owl flew", Taxi = "grandma took a taxi", Parrot = "parrot said boo",
        Sandwich = "a sandwich flew", Hat = "a hat fell", Whale = "a whale caught a hat", Camel = "dad rode a camel", Rake = "a rake", Kite = "rabbit flew a kite";

    static readonly Sprite
        Rode = Doing("jun", Pose.RideABike),
        Drew = Doing("mei", Pose.Draw),
        Threw = Doing("panda", Pose.Throw),
        Caught = Doing("bear", Pose.Catch),
        Fell = Doing("zarir", Pose.Fall, "banana-skin"),
        Drove = Doing("dad", Pose.Drive);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Swam, () => [Friend("fox", 20, Pose.Swim, .84f, -210, wears: "👒")]);
        Sprite.Paint(Flew, () =>
        [
            Friend("owl", 0, Pose.Jump, .95f, -190),
            Pic("☁️", -60, -190, 430),
            Pic("☁️", 190, -220, 260),
        ]);
        Sprite.Paint(Taxi, () =>
        [
            Friend("grandma", 20, Pose.Wave, .85f, -180),
            Pic("🚕", 0, -110, 560),
        ]);
        Sprite.Paint(Sandwich, () =>
        [
            Pic("☁️", -110, -190, 330),
            Pic("🥪", 70, -10, 400).Turned(14),
            Pic("🪽", 0, 150, 270),
            Flat("wind", -220, 70, 110, 20, "#9ADCFF", 10),
            Flat("wind", -220, 10, 150, 20, "#9ADCFF", 10),
            Flat("wind", -220, -50, 110, 20, "#9ADCFF", 10),
        ]);
        Sprite.Paint(Hat, () =>
        [
            Flat("wind", -80, 220, 20, 130, "#9ADCFF", 10),
            Flat("wind", 0, 230, 20, 130, "#9ADCFF", 10),
            Flat("wind", 80, 220, 20, 130, "#9ADCFF", 10),
            Pic("👒", 0, 0, 380).Turned(-24),
            Pill("sea", 0, -200, 590, 170, "#3D9BFF"),
            Pill("wave", -120, -170, 220, 50, "#7CC4FF"),
            Pill("wave", 130, -200, 200, 50, "#7CC4FF"),
        ]);
        Sprite.Paint(Whale, () =>
        [
            Pic("🐳", 0, -70, 500),
            Pic("👒", 40, 200, 230).Turned(12),
        ]);
        Sprite.Paint(Camel, () =>
        [
            Friend("dad", 10, Pose.Cheer, .55f, -60),
            Pic("🐪", 0, -90, 430),
        ]);
        Sprite.Paint(Kite, () =>
        [
            Cord("#8CA0C4", 8, new(-20, 20), new(110, 130)),
            Friend("rabbit", -110, Pose.PointUp, .85f, -290),
            Pic("🪁", 160, 170, 270),
        ]);
        Sprite.Paint(Rake, () =>
        [
            Flat("stick", 60, 0, 470, 46, "#F2A24B", 20),
            Flat("head", -190, 0, 40, 260, "#8C97AB", 16),
            .. Enumerable.Range(0, 5).Select(i => Flat("tooth", -235, -104 + i * 52, 90, 20, "#8C97AB", 10)),
        ]);
        Sprite.Paint(Parrot, () =>
        [
            Pic("🦜", -90, -70, 430),
            Flat("bubble", 110, 190, 360, 190, "#DDF1FF", 60),
            Text("Boo!", 120, 110, 190, 340, weight: 800),
        ]);
    }

    // A box with a clock and two doors; cakes make it rounder.
    static Node Machine(float full = 0) => Group("machine", 0, -45, 0, 0,
        Flat("left door", -330 - full * 60, -40, 70, 470, "#C98E5C", 10),
        Flat("right door", 330 + full * 60, -40, 70, 470, "#C98E5C", 10),
        Flat("box", 0, 0, 600 + full * 150, 600, "#5B6CB8", 40 + full * 220),
        Flat("lid", 0, 285, 640 + full * 60, 50, "#3F4F96", 20),
        Flat("stripe", 0, -190, 520, 26, "#FFC93C", 13),
        Clock(10, 10, 0, 60, 300),
        Pic("➡️", 0, -190, 110));

    // Whoever is on the way in passes behind the box, and comes out at its other side.
    static Node AtMachine(IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> before) => Page(Place.Garden, [.. behind, Machine(), .. before]);

    public Node V1() => Story(
        ([("fox proud", "My time machine! Today goes in, and yesterday comes out.")],
            AtMachine([], Friend("fox", -640, Pose.Point, 1.15f).Feels(Feeling.Proud), Friend("mei", 600, Pose.Clap, 1.15f))),
        ([("mei", "I swim.")],
            AtMachine([Friend("mei", -700, Pose.Run, 1.15f, wears: "🥽").Walks(-120, .9f)],
                Friend("fox", 640, Pose.Listen, 1.15f),
                Pic("🫧", 0, 330, 150).Comes(2.2f),
                Pic("🫧", 170, 400, 110).Comes(2.5f),
                Pic("🫧", -170, 390, 120).Comes(2.8f))),
        ([("fox", "Did you swim yesterday?"), ("mei happy", "Yes, I swam in the lake!")],
            AtMachine([Friend("mei", 60, Pose.Run, 1.15f).Walks(580, .2f).Does(Pose.Cheer, 1.7f)],
                Friend("fox", -640, Pose.Think, 1.15f),
                Pic("🐟", 580, 290, 170).Comes(1.9f),
                Pic("💦", 790, 80, 170).Comes(1.9f),
                Pic("puddle", 590, -345, 330).Comes(1.9f))),
        ([("jun", "I rode up a mountain. Who is this?")],
            AtMachine([Pic("🐐", -150, -190, 330).Moves(400, -190, .5f, 1), Friend("jun", 0, Pose.RideABike, 1.05f).FacingRight().Walks(720, .2f)],
                Friend("fox", -640, Pose.Stand, 1.15f).Feels(Feeling.Surprised))),
        ([("panda", "I threw it very far. Look out!")],
            AtMachine([],
                Friend("panda", 620, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Friend("fox", -640, Pose.PointUp, 1.15f).Feels(Feeling.Surprised),
                Pic("⚽", 300, 900, 190).Moves(420, -270, 1.6f, .7f),
                Pic("❄️", 330, 950, 120).Moves(430, -180, 1.6f, .7f))),
        ([("rabbit", "I flew my kite. Then it flew me!")],
            AtMachine([],
                Pic("🪁", 730, 380, 280).Moves(700, 350, .3f, 1).Moves(740, 390, 1.4f, 1),
                Cord("#FFFFFF", 8, new(600, 170), new(680, 300)),
                Friend("rabbit", 540, Pose.Jump, .95f, -210).Feels(Feeling.Surprised),
                Friend("fox", -640, Pose.PointUp, 1.15f))),
        ([("bear happy", "I eat a cake.")],
            AtMachine([Friend("bear", -720, Pose.Hold, 1.1f, holds: "🎂").Walks(-330, .6f)], Friend("fox", 640, Pose.Clap, 1.15f))),
        ([("bear sad", "I ate it. It's gone!")],
            AtMachine([],
                Friend("bear", 600, Pose.Hold, 1.1f, holds: "🍽️").Feels(Feeling.Sad),
                Pic("crumbs", 420, -320, 110),
                Friend("fox", -640, Pose.Think, 1.15f))),
        ([("fox", "Go in at the other door. Backwards!")],
            AtMachine([], Together("fox", Pose.Whisper, "bear", 530, 1.05f), Friend("mei", -640, Pose.Listen, 1.15f))),
        ([("bear surprised", "I ate a … I eat a cake!")],
            AtMachine([],
                Friend("bear", -600, Pose.Hold, 1.1f, holds: "🍽️").Feels(Feeling.Surprised).Gets("🎂", 1.2f).Feels(Feeling.Happy, 1.4f),
                Friend("fox", 560, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("mei", 800, Pose.Stand, 1).Feels(Feeling.Surprised))),
        ([("panda", "Me next!"), ("rabbit", "No, me!"), ("jun", "And me!")],
            Page(Place.Garden,
                Machine(1).Grows(1.06f, .5f, 2),
                Friend("panda", 480, Pose.Hold, 1, holds: "🍽️").FacingRight(),
                Friend("rabbit", 660, Pose.Hold, 1, holds: "🍽️").FacingRight(),
                Friend("jun", 840, Pose.Hold, 1, holds: "🍽️").FacingRight(),
                Friend("bear", -720, Pose.Eat, 1.05f, holds: "🍰"))),
        ([("fox", "I think yesterday is full.")],
            Page(Place.Garden,
            [
                Flat("plank", -560, -270, 420, 60, "#5B6CB8", 20).Turned(-18),
                Flat("door", 620, -240, 80, 400, "#C98E5C", 10).Turned(62),
                Friend("fox", 0, Pose.Shoulders, 1.15f, -190).Feels(Feeling.Surprised).OnFace(Pic("clock 10:10", 0, 0, 0), -.47f, .58f),
                .. InRows(9, 5, 250, 190, 0, -180).Select((at, i) => Pic(i % 2 == 0 ? "🎂" : "🍰", at.X, at.Y, 270)),
                Friend("bear", 780, Pose.Cheer, .95f),
            ])));

    public Node V2() => TellAndAsk(
    [
        Taught("swam", "Fox swam with his hat on.", "His ears were wet, and his hat was dry."),
        Taught("rode", "Jun rode to school and back.", "Two wheels, one bell, no petrol."),
        Taught("drew", "I drew a cat, and it looked like Dad.", "\"That isn't my nose!\" said Dad. What did I do?"),
        Taught("threw", "Panda threw the ball over the house.", "It went up over the roof! What did Panda do?"),
        Taught("caught", "Bear caught it with his hat.", "It came down, and it didn't touch the ground."),
        Taught("fell", "Zarir fell over a banana.", "Ouch! Who put that there?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Sea, Pill("bay", 65, -270, 1100, 300, "#5AB4EE"), Friend("fox", 65, Pose.Swim, .95f, -250, wears: "👒"), Pic("🐟", 900, -290, 150).Moves(280, -290, .1f, 1.5f)),
        Page(Place.SchoolYard, Friend("jun", -600, Pose.RideABike, .85f).FacingRight().Walks(60)),
        Page(Place.Classroom, Friend("mei", 190, Pose.Draw, .85f), Pic("🐱", -170, 20, 190).Comes(.6f), Pic("🥸", -170, -10, 120).Comes(1)),
        Page(Place.Garden, Pic("🏠", 190, -110, 400), Friend("panda", -130, Pose.Throw, .8f), Pic("⚽", -40, -40, 90).Moves(170, 110, .2f, 1.3f)),
        Page(Place.Park, Friend("bear", 65, Pose.Hold, .8f), Pic("⚽", 65, 500, 120).Moves(65, -130, .2f, 1), Pic("👒", 65, -190, 210).Turned(180)),
        Page(Place.Kitchen, Pic("banana-skin", -130, -310, 150), Friend("zarir", 100, Pose.Fall, .85f), Pic("💫", 280, 60, 130).Comes(.8f)));

    // Dad's long way home through the desert.
    public Node V3() => ReadTheCard(
    [
        (Taught("drove", "I drove to the moon. Well, to Moon Street."), AsOne(Pic("🌙", 250, 130, 130), Pic(Drove, -330, -210, 270).Moves(-330, -200, .1f, .4f))),
        (new("flew", Sandwich, "A sandwich flew past my window.", ""), Pic(Sandwich, 900, 20, 260).Moves(-90, 20, .1f, 1.2f)),
        (new("fell", Hat, "Then my hat fell into the sea.", ""), Pic("👒", 200, 300, 190).Moves(200, -200, .1f, .8f)),
        (new("caught", Whale, "A whale caught my hat.", ""), Pic(Whale, 430, -190, 330).Hops()),
        (new("rode", Camel, "So I rode home on a camel.", ""), Pic(Camel, 780, -130, 400)),
    ], Pill("lake", 330, -300, 640, 150, "#5AB4EE"), Pill("waves", 330, -290, 460, 60, "#8FD6F5"));

    public Node V4()
    {
        (string Name, Sprite Picture, string Line, Sprite With)[] photos =
        [
            ("swam", PictureOf("swam"), "Fox swam.", "💦"),
            ("rode", PictureOf("rode"), "Jun rode.", "💨"),
            ("drew", PictureOf("drew"), "Mei drew.", "🐱"),
            ("threw", PictureOf("threw"), "Panda threw.", "💨"),
            ("caught", PictureOf("caught"), "Bear caught.", "✨"),
            ("flew", PictureOf("flew"), "Owl flew.", "🪽"),
            ("fell", PictureOf("fell"), "Zarir fell.", "💫"),
            ("drove", PictureOf("drove"), "Dad drove.", "💨"),
            ("went", Doing("snail", Pose.Run), "Snail went to school.", "🏫"),
            ("saw", Doing("grandpa", Pose.UseATelescope), "Grandpa saw a star.", "⭐"),
            ("ate", Doing("mum", Pose.Eat, "🍐"), "Mum ate a pear.", "😋"),
            ("drank", Doing("rabbit", Pose.Drink, "🍵"), "Rabbit drank tea.", "🫖"),
            ("took", Taxi, "Grandma took a taxi.", "👋🏻"),
            ("wrote", Doing("pip", Pose.Write), "Pip wrote a letter.", "✉️"),
            ("sang", Doing("🐸", Pose.Sing), "The frog sang.", "🎶"),
            ("slept", Doing("🐱", Pose.SleepInBed), "The cat slept.", "💤"),
            ("gave", Doing("🐮", Pose.Hold, "🥛"), "The cow gave milk.", "🥛"),
            ("said", Parrot, "The parrot said \"Boo!\"", "👻"),
            ("dug", Doing("🐶", Pose.Dig), "The dog dug a hole.", "🦴"),
            ("found", Doing("mouse", Pose.Hold, "🪙"), "Mouse found a coin.", "🪙"),
        ];
        var part = new C8_L10_V4();
        Vector2[] places = [.. InRows(20, 7, 218, 244, 180, 42)];
        // All of them are on the same three hills, and whoever is meant comes nearer.
        return AskedPlaces.Of(part, Place.Hills, "The machine took twenty photos. Look!",
            [
                .. new Color[] { "#BFE6A3", "#A5DB84", "#8BCF68" }.Select((green, i) => Flat("hill", 220, 50 - i * 225, 1620, 440 - i * 100, green, 110)),
                Host(),
            ],
            [.. photos.Select((p, i) => (p.Line, (Node?)Photo(p.Name, p.Picture, places[part.index[i + 1]], p.With)))],
            ("Now there's a bone under the roses. Who was it?", "dug", "He says woof."),
            ("Water in his ears, and a smile on his face.", "swam", "He's orange."),
            ("The road was long, and his car was red.", "drove", "He has a wheel in his hands."),
            ("\"Dear Uncle, thank you for the socks.\"", "wrote", "She needs a pen and yellow fingers."),
            ("There was a banana on the floor. Oops!", "fell", "He's grey and stripy."),
            ("It was round and shiny, under a chair.", "found", "She's very small herself."),
            ("Clouds under her feet! Who was that?", "flew", "She has wings."),
            ("The sky was dark, and his telescope was long.", "saw", "He's Jun's grandpa."));

        static Node Photo(string name, Sprite picture, Vector2 at, Sprite with) => Playing(name, picture, at.X, at.Y, 215,
            friend => friend.Grows(1.45f, 0, .3f), Pic(with, at.X + 95, at.Y + 105, 110).Comes(.4f));
    }

    public Node V5() => Song("fox,mei",
        ("Did you swim? Yes, I swam in the lake!",
            Page(Place.River,
                Friend("fox", -460, Pose.Sing, 1.15f),
                Friend("mei", 260, Pose.Swim, 1.15f, -300),
                Pic("🦆", 700, -190, 260),
                Pic("🚩", 770, 0, 190))),
        ("Did you ride? Yes, I rode on a rake!",
            Page(Place.River,
                Friend("mei", -560, Pose.Sing, 1.15f),
                Pic(Rake, 270, -200, 760).Turns(-8, .5f, .3f).Turns(8, 1, .3f).Turns(0, 1.5f, .3f),
                Friend("fox", 290, Pose.Sit, 1, -310).Hops(.4f, high: 60))),
        ("Did you fly? Yes, I flew from a tree!",
            Page(Place.Forest,
            [
                Pic("🌳", 520, 90, 860),
                Friend("mei", -560, Pose.Sing, 1.15f),
                Friend("fox", 420, Pose.Jump, .95f, -30).Moves(60, -200, .8f, 1.6f),
                .. InRows(6, 3, 330, 260, 60, 150).Select((at, i) => Pic("🍃", at.X, at.Y, 120).Moves(at.X - 60, at.Y - 300, .8f + i * .1f, 2.5f)),
            ])),
        ("Did you fall? Yes … and a bear caught me!",
            Page(Place.Forest,
                Friend("bear", 0, Pose.Hold, 1.35f, holds: Doing("fox", Pose.SitOnTheGround)),
                Friend("mei", -600, Pose.Cheer, 1.15f),
                Friend("owl", 600, Pose.Clap, 1.15f))));

    public Node V6() => SpellThem(
        (Taught("swam", "Swam!", "I did it in the sea."), "i"),
        (new("rode", Doing("jun", Pose.RideAHorse), "Rode!", "I did it on a horse."), "i"),
        (Taught("drew", "Drew!", "I did it with a pencil."), "a"),
        (Taught("threw", "Threw!", "I did it with a ball."), "o"),
        (new("flew", Kite, "Flew!", "I did it with a kite."), "y"),
        (new("fell", Doing("zarir", Pose.Fall, "🧊"), "Fell!", "I did it on the ice."), "a"));

    public Node V7() => Dialogue(
        ("owl surprised", "Zarir! Did you fall?", "zarir sitontheground sad, 🩹 at 560 40 size .5"),
        ("zarir proud jump", "No! I flew.", "🩹 goes"),
        ("owl writes", "Really? And what did you do then?"),
        ("zarir shy", "Then I stopped.", "🌳 at 0 10 size 1.8, 🪺 at 0 90 size .5"),
        ("owl think", "Did anybody catch you?"),
        ("zarir sad",
            "Yes, three birds. They threw me out again.",
            "🐦 at -170 210 size .45, 🐤 at 0 290 size .45, 🦜 at 170 210 size .45, owl laughs"));

    public Node V8()
    {
        (string Line, string Now, string Past, Sprite Seen, string Told)[] asked =
        [
            ("In the water!", "swim", "swam", Doing("mei", Pose.Swim), "Mei swam to the island."),
            ("On a bike!", "ride", "rode", Rode, "Jun rode through a puddle."),
            ("With a pencil!", "draw", "drew", Doing("pip", Pose.Draw), "Pip drew a square egg."),
            ("Away with the ball!", "throw", "threw", Threw, "Panda threw it to Bear."),
            ("Here it comes! Hands up!", "catch", "caught", Caught, "Bear caught three at once."),
            ("Up in the air!", "fly", "flew", Flew, "Owl flew round the clock."),
            ("Down on your bottom!", "fall", "fell", Doing("snail", Pose.Fall), "Snail fell very slowly."),
            ("In a car!", "drive", "drove", Drove, "Dad drove past his own house."),
            ("With a spoon!", "eat", "ate", Doing("fox", Pose.Eat, "🍰"), "Fox ate yesterday's cake today."),
            ("A letter!", "write", "wrote", Doing("grandma", Pose.Write), "Grandma wrote back at once."),
        ];
        const int half = 5;
        string[][] banks = [.. asked.Chunk(half).Select(group => group.SelectMany(a => new[] { a.Now, a.Past }).ToArray())];
        var part = new C8_L10_V8
        {
            bigProblems = [half, asked.Length],
            cards = [.. banks.SelectMany(b => b).Select(word => new Card { _identifier = word })],
            problems = [.. asked.Select((a, i) => Ask(i == 0 ? $"{a.Line} Find today and yesterday." : a.Line, $"{a.Now},{a.Past}"))],
        };
        var balloons = banks.Select((words, bank) => Group("balloons", 0, 0, 0, 0, words.Select((word, i) => Balloon(word, i, bank)))).ToArray();
        part.cardTransList = [.. balloons.SelectMany(b => b.Children)];
        return WithCounter(On(Place.Meadow, Scene(part,
            balloons[0],
            Later(balloons[1]),
            Host(),
            Cord(Color.White, 8, new(-470, 420), new(200, 395), new(900, 420)),
            Group("frames", 0, 0, 0, 0, SideBySide(half, 262).Select(x => Flat("frame", 204 + x, 245, 250, 316, Color.White.Fade(.4f)))),
            Group("answers", 0, 0, 0, 0, asked.Select((a, i) => Later(Panel("photo", -320 + i % half * 262 + i / half * 12, 245, 250, 316, Color.White,
                new PopUp(),
                Flat("sky", 0, 66, 226, 162, "#DDF1FF", 20),
                Pic(a.Seen, 0, 66, 158),
                Text(a.Told, 38, 0, -84, 236, 134, weight: 800))))))), part, Grows.Rocket);

        // The words of a pair don't hang side by side.
        static Node Balloon(string word, int number, int bank)
        {
            var place = (number * 3 + bank) % 10;
            var (x, y) = (-320 + place % 5 * 262, -30 - place / 5 * 190);
            var balloon = Balloons.Full(Balloons.Colours[place % 6], 0, 0, 172);
            // It would hang over the word below.
            balloon["string"].Hide();
            return Group(word, x, y, 220, 200,
                new Shape { Color = Color.Clear },
                RightMark(214, 200),
                Group("face", 0, 0, 0, 0,
                    balloon,
                    Pill("word", 0, 14, 214, 78, Color.White.Fade(.92f), Text(word, 56, 0, 0, 204, weight: 800))),
                WrongSign(140));
        }
    }
}
