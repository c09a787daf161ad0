using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Mouse, Snail, a ladybird and Pip have the smallest boat and the biggest drum. They arrive last, and everybody cheers.</summary>
public sealed class C7_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dragon boat race", "🐲");

    public override Place[] Places => [Place.River, Place.Sea, Place.Beach, Place.ShipDeck, Place.River, Place.Island, Place.SchoolYard, Place.River];

    public override string[] Hosts => ["grandma", "jun", "mei", "bear", "mei", "panda", "grandpa", "owl"];

    public override Word[] Words =>
    [
        new("dragon boat", Boat, "A dragon boat has a head, a tail and twenty paddles.", "It has teeth and a tail, but it's made of wood."),
        new("team", Team, "One for all, and all for one snack.", "Four friends row together. What are they?"),
        new("rice dumpling", Dumpling, "Open the leaves, and steam comes out.", "It's a little green parcel, and you can eat it."),
        new("finish line", Finish, "Run over it, then fall down.", "The race is over here."),
        new("him", Him, "Jun waves. Wave to him!", "He's my brother. I like … Which word comes next?"),
        new("her", Her, "Mei waves, too. Wave to her!", "She's my friend. I help … Which word is right?"),
        new("them", Them, "Now wave to them with both hands!", "They are late. We wait for …"),
    ];

    public override Phrase[] Phrases => ["Can you see him?", "Let's cheer for her!"];

    public override Phrase[] Tale => ["Pip drums for the smallest boat.", "They come last, but everybody cheers for them and keeps them a warm rice dumpling."];

    const string
        Boat = "dragon-boat", Dumpling = "rice-dumpling", Finish = "🏁", Drum = "🥁", Ladybird = "🐞",
        Team = "four friends with one scarf", Him = "arrow to jun", Her = "arrow to mei", Them = "arrow to both";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Team, 512, () => Group("", 0, 0, 560, 560,
        [
            .. new[] { "🐻", "🦊", "🐼", "🐰" }.Zip(InRows(4, 2, 240, 240, 0, 20)).Select(f => Pic(f.First, f.Second.X, f.Second.Y, 230)),
            Flat("scarf", 0, -215, 500, 70, "#57C568", 35),
            Flat("scarf", 0, 25, 500, 64, "#57C568", 32),
        ]));
        Sprite.Paint(Him, 512, () => Meant("#A9DBFF", "jun"));
        Sprite.Paint(Her, 512, () => Meant("#FFC2DA", "mei"));
        Sprite.Paint(Them, 512, () => Meant("#FFE58A", "mei", "jun"));
    }

    // A finger points at whoever is meant: boys on blue, girls on pink.
    static Node Meant(Color ground, params IReadOnlyList<string> who) => Group("", 0, 0, 580, 580,
    [
        Flat("ground", 0, 0, 580, 580, ground, 70),
        .. who.Zip(SideBySide(who.Count, 270), (name, x) => Friend(name, x, Pose.Wave, who.Count == 1 ? .95f : .78f, -270)),
        Pic("👇", who.Count == 1 ? -190 : 0, 205, 170),
    ]);

    public Node V1() => Story(
        ([("grandpa", "Three dragon boats, three teams!")],
            Page(Place.Sea,
                Boating("#F2647A", -430, 150, 560),
                Boating("#3D9BFF", 180, 130, 560),
                Boating("#FFC93C", 640, 60, 230),
                Friend("grandpa", -700, Pose.Point, 1))),
        ([("bear proud", "We are a strong team!")],
            Page(Place.Sea,
                Aboard("fox", 540, .9f, Pose.Cheer),
                Aboard("zarir", 365, .9f, Pose.Cheer),
                Aboard("panda", 190, .95f, Pose.Cheer),
                Aboard("bear", -40, 1, Pose.Cheer),
                Pic(Boat, 60, -130, 1300).Turns(-3, 0, .1f),
                Wave(-330))),
        ([("pip happy", "We are a small team, but we have a big drum!")],
            Page(Place.Sea,
                Pic(Ladybird, 520, -60, 150),
                Friend("snail", 340, size: 1.3f, y: -190),
                Friend("mouse", 60, Pose.Cheer, 1.2f, -310),
                Friend("pip", -250, Pose.Cheer, 1, -130),
                Pic(Boat, 60, -130, 1200),
                Pic(Drum, -250, 40, 420),
                Wave(-350))),
        ([("jun", "Pip is in the race! Can you see her?"), ("mei", "No, but I can hear her!")],
            Page(Place.River,
                Friend("jun", -480, Pose.UseATelescope, 1.2f),
                Friend("mei", 60, Pose.Listen, 1.2f),
                Pic(Drum, 620, -180, 330).Grows(1.15f, .5f, .2f).Grows(1, .8f, .2f).Grows(1.15f, 1.6f, .2f).Grows(1, 1.9f, .2f),
                Pic("🎵", 520, 90, 130))),
        ([("grandma", "Ready, steady, go!")],
            Page(Place.Sea,
                Boating("#F2647A", 300, 170, 460).Moves(-1300, 170, .8f, 2),
                Boating("#3D9BFF", 420, 20, 500).Moves(-1300, 20, .8f, 2.4f),
                Boating("#FFC93C", 560, -190, 330).Turns(360, .8f, 3),
                Friend("grandma", -640, Pose.Cheer, 1.05f))),
        ([("pip worried", "Left! Right! Snail, why aren't you rowing?"), ("snail", "I have no arms!")],
            Page(Place.Sea,
                Friend("snail", 420, size: 1.6f, y: -210),
                Flat("paddle", 270, 190, 34, 330, "#C08552", 16).Turns(50, 0, .1f),
                Friend("pip", -20, Pose.Shout, 1.15f, -270),
                Pic(Boat, 60, -160, 1250),
                Wave(-370))),
        ([("bear happy", "The finish line! We are first!")],
            Page(Place.Sea,
                Pic(Finish, -640, 200, 330),
                Aboard("fox", 490, .9f, Pose.Cheer),
                Aboard("panda", 250, .95f, Pose.Cheer),
                Aboard("bear", -30, 1, Pose.Cheer),
                Pic(Boat, 60, -130, 1250).Moves(-20, -130, .2f, 2),
                Pic("💦", -560, -200, 230),
                Pic("💦", 720, -180, 230),
                Wave(-350))),
        ([("rabbit", "And where is Snail?"), ("fox", "I can see her! She's … next to the start.")],
            Page(Place.River,
                Friend("rabbit", -640, Pose.Think, 1.1f),
                Friend("fox", -230, Pose.UseATelescope, 1.1f),
                Panel("far away", 420, 110, 700, 460, "#58BFFF",
                    Pill("water", 0, -130, 660, 170, "#2F7FE8"),
                    Boating("#FFC93C", 110, -20, 300),
                    Pic("🐤", 200, -90, 120).Moves(-230, -90, .5f, 4)))),
        ([("mei happy", "Let's cheer for her! Let's cheer for all of them!")],
            Page(new Backdrop(Place.River, Mood.Evening),
                Friend("mei", -700, Pose.Cheer, 1),
                Friend("jun", -420, Pose.Jump, 1),
                Friend("bear", -100, Pose.Clap, 1),
                Friend("rabbit", 200, Pose.Jump, 1),
                Friend("panda", 480, Pose.Cheer, 1),
                Friend("grandma", 760, Pose.Clap, 1))),
        ([("mouse tired", "I can see the finish line!"), (Ladybird, "I can only see the drum.")],
            Page(new Backdrop(Place.Sea, Mood.Night),
                Pic("🏮", -640, 330, 190),
                Pic("🏮", -320, 360, 160),
                Pic("🏮", 330, 360, 160),
                Pic("🏮", 650, 330, 190),
                Friend("mouse", 250, Pose.Hold, 1.3f, -330, "🚩").Feels(Feeling.Tired),
                Pic(Boat, 60, -150, 1200),
                Pic(Drum, -220, 60, 430),
                Pic(Ladybird, -20, 60, 170),
                Wave(-370))),
        ([("grandma happy", "Last, but the bravest! One rice dumpling is still warm.")],
            Page(new Backdrop(Place.River, Mood.Evening),
                Friend("grandma", -560, Pose.Cheer, 1.1f),
                Big(Dumpling, 40, -70, 560),
                Friend("pip", 420, Pose.Mouth, .9f).Feels(Feeling.Surprised),
                Friend("mouse", 640, Pose.Mouth, 1).Feels(Feeling.Hungry),
                Friend("snail", 820, size: .9f))),
        ([("pip happy", "Put it in the boat!")],
            Page(new Backdrop(Place.Sea, Mood.Evening),
                Group("sinks", 0, 60, 0, 0,
                    Friend("mouse", 400, Pose.Eat, 1, -130, "🍚"),
                    Friend("pip", -190, Pose.Eat, .9f, -100, "🍚"),
                    Pic(Dumpling, 30, 150, 520),
                    Pic(Boat, 30, -110, 1100)).Moves(0, -150, .8f, 4),
                Wave(-300, 420))))
        .Speaks(Ladybird, with: "mouse");

    static Node Aboard(string who, float x, float size, Pose pose) => Friend(who, x, pose, size, -330);

    static Node Wave(float y, float height = 340) => Flat("wave", 0, y - 60, 2000, height, "#3D9BFFD0", 60);

    // A boat far away, with a flag in its colour.
    static Node Boating(Color flag, float x, float y, float size) => Group("boat", x, y, 0, 0,
        Flat("pole", size * .22f, size * .16f, size * .025f, size * .4f, "#8A5A3C", 4),
        Flat("flag", size * .33f, size * .28f, size * .22f, size * .15f, flag, 8),
        Pic(Boat, 0, 0, size));

    public Node V2() => NameThem(Words, tells: true);

    public Node V3() => TapTheCard(Words, at: Staging.Pond).Replies(
        "The drummer sits behind the head.",
        "In our team everybody wears a green scarf.",
        "Grandma ties it up with a string.",
        "The crab crosses the finish line sideways.",
        "That's Jun. Can you see him?",
        "That's Mei. I can hear her.",
        "There are Mei and Jun. Call them!");

    public Node V4() => Song("bear,pip", "dragon",
        ("Row, row, dragon, row,",
            Page(Place.Sea,
                Aboard("panda", 470, .9f, Pose.Cheer),
                Aboard("fox", 240, .9f, Pose.Cheer),
                Aboard("bear", -30, .95f, Pose.Cheer),
                Pic(Boat, 60, -130, 1250),
                Wave(-350))),
        ("Can you see him? There's his toe!",
            Page(Place.River, Friend("mei", -560, Pose.Point, 1.1f), Pic("💦", 230, -270, 430), Friend("bear", 230, Pose.Swim, 1.2f))),
        ("Can you see her? Boom, boom, boom!",
            Page(Place.River, Friend("jun", -560, Pose.Point, 1.1f), Friend("pip", 240, Pose.Drum, 1.4f))),
        ("She needs a drum and a bit of room!",
            Page(Place.ShipDeck, Friend("pip", -200, Pose.Drum, 1.3f), Friend("mouse", 190, Pose.Push, 1.5f).Moves(560, Ground, .5f, 2))),
        ("Can you see them? Here they come!",
            Page(Place.Sea, Boating("#FFC93C", 560, -60, 600).Moves(120, -60, .2f, 4), Pic("🐤", 60, -170, 190).Moves(-480, -170, .2f, 4))),
        ("Let's cheer for them and for the drum!",
            Page(Place.River,
                Friend("mei", -640, Pose.Cheer, 1.1f),
                Friend("bear", -260, Pose.Cheer, 1.05f),
                Friend("pip", 140, Pose.Drum, 1.2f),
                Friend("panda", 620, Pose.Cheer, 1.05f),
                Pic("👒", -640, 200, 170).Moves(-560, 390, .5f, 1),
                Pic("🎩", -260, 240, 170).Moves(-180, 410, .8f, 1),
                Pic("🧢", 620, 220, 170).Moves(540, 400, 1.1f, 1))));

    public Node V5()
    {
        // Names tell who is "him" and who is "her".
        (string Name, string Who, Pose Pose, Sprite? Holds, string Line, string Reply, string Wrong)[] friends =
        [
            ("him Fox", "fox",
                Pose.Eat, "🍔", "I can hear his tummy from here. Can you see him?", "Yes, that's him. His mouth is full!",
                "You're right, it's a boy. But this one isn't eating."),
            ("she Pip", "pip", Pose.Drum, null, "Boom, boom! Let's cheer for her!", "Go, Pip, go!", "It's a girl, but this one has no drum."),
            ("him Zarir", "zarir",
                Pose.Sleep, null, "His eyes are shut. Don't wake him!", "Shh. He wins in his dreams.", "Look at him: he's wide awake!"),
            ("she Mei", "mei",
                Pose.TakeAPhoto, null, "Smile at her, and she says \"Click!\"", "Now we are all in her picture.",
                "Does she have a camera? No."),
            ("him Bear", "bear",
                Pose.Row, null, "The boat goes down on his side. Help him!", "He's strong, but he's heavy, too.",
                "This boy isn't in a boat."),
            ("she Rabbit", "rabbit", Pose.Jump, null, "She's in the air. Catch her!", "Hop! Here she is again.", "Her feet are on the ground."),
            ("him Jun", "jun", Pose.Hold, "🚩", "There's something red in his hands. Wave to him!", "He waves back with his flag.", "He has no flag."),
            ("she Owl", "owl",
                Pose.UseATelescope, null, "She can see the finish line from here. Ask her!", "\"They are coming!\" she says.",
                "She can't see that far."),
        ];
        int[] places = [4, 1, 6, 3, 0, 5, 2, 7];
        const string opening = "So many friends! I talk about him or her, and you find them.";
        const float width = 400, height = 380;
        var part = new C7_L22_V5
        {
            initStr = opening,
            init_clip = Spoken(opening),
            problems = [.. friends.Select(f => Ask(f.Line, f.Name))],
            data = [.. friends.Select(f => new C7_L22_V5_Data
            {
                r_str = f.Reply,
                a_clip = Spoken(f.Reply),
                w_str = f.Wrong,
                w_clip = Spoken(f.Wrong),
            })],
            cards = [.. friends.Select(f => new Card { _identifier = f.Name })],
        };
        part.cardTransList =
        [
            .. friends.Select((f, i) =>
            {
                var (x, isBack) = (SideBySide(4, 455).ElementAt(places[i] % 4), places[i] < 4);
                return Group(f.Name,
                    x, isBack ? 200 : -165, width, height,
                    new Shape { Color = Color.Clear },
                    RightMark(width, height),
                    Friend(f.Who, 0, f.Pose, .62f, -height / 2 + 10, f.Holds),
                    WrongSign(200));
            }),
        ];
        return On(Place.River, Scene(part, [Flat("bank", 0, -20, 2000, 130, "#8FD468", 60), .. part.cardTransList]));
    }

    public Node V6() => Dialogue(
        ("zarir proud", "Our team needs a captain. Me!", "panda row"),
        ("panda row", "And what do you do, Captain?", "zarir think"),
        ("zarir pointup", "I say \"Row!\", and you row.", "panda row"),
        ("panda row", "And who says \"Stop\"?", "zarir shoulders"),
        ("zarir worried", "Stop? Why?", "🏝️ at 60 -60 size 1.3, panda row"),
        ("panda point", "Because of that palm tree.", "🏝️ size 2"),
        ("zarir scared shout", "STOP!", "panda fall, 💥 at 60 200 size .8"),
        ("panda happy drink 🥥", "Good work, Captain.", "zarir sitontheground shy, 💥 goes"));

    public Node V7()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("him", PictureOf("him")), ("her", PictureOf("her")), ("them", PictureOf("them")), ("dragon boat", PictureOf("dragon boat")),
            ("team", PictureOf("team")), ("rice dumpling", PictureOf("rice dumpling")), ("finish line", PictureOf("finish line")), ("drum", Drum),
        ];
        const string opening = "My stopwatch is fast. Are you faster?", again = "Oh! Try another one, quick!";
        const float width = 268, height = 290, dial = 330;
        var part = new C7_L22_V7 { initStr = opening, initClip = Spoken(opening), secondRead = "fx:ticking", ring = "fx:alarm" };
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList =
        [
            .. things.Zip(InRows(things.Length, 4, width + 24, height + 20, 290, 70), (t, at) => Group(t.Name,
                at.X, at.Y, width, height,
                new Shape { Color = "#FFD95A", Bottom = "#FFC02E", Radius = 44, Shadow = 12 },
                Group("select", 0, 0, width, height, new Shape { Color = Color.White, Radius = 44, Touchable = false }),
                Group("face", 0, 0,
                    width, height,
                    Pic(t.Picture, 0, 28, 200),
                    Text(t.Name, OneSize([t.Name], width - 30, 48), 0, -112, width - 20, weight: 800)),
                WrongSign(170))),
        ];
        part.problems =
        [
            Ask("It has a dragon's head, and it floats.", "dragon boat", again),
            Ask("Boom! It tells them when to row.", "drum", again),
            Ask("Snail is hungry. What's in the green leaves?", "rice dumpling", again),
            Ask("Jun is over there. Call …", "him", again),
            Ask("Three steps more, and you win! Where are you running to?", "finish line", again),
            Ask("Mei has the ball. Look at …", "her", again),
            Ask("One friend can't row this boat alone. Who can?", "team", again),
            Ask("Mei and Jun are here. Give … a drink!", "them", again),
        ];
        part.needle = Group("needle", 0, 0, 0, 0, Flat("hand", 0, 50, 16, 110, Color.Red, 8), Pill("axle", 0, 0, 34, 34, Color.Ink));
        return On(Place.SchoolYard, Scene(part,
        [
            Group("stopwatch", -640, 170, 0, 0,
                Flat("knob", 0, dial / 2 + 20, 70, 70, "#8CA0C4", 16),
                Pill("case", 0, 0, dial + 40, dial + 40, "#5B6E91"),
                Pill("dial", 0, 0, dial, dial, Color.White),
                Group("marks", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i =>
                    Pill("mark",
                        MathF.Sin(i * MathF.Tau / 10) * dial * .42f,
                        MathF.Cos(i * MathF.Tau / 10) * dial * .42f,
                        20, 20, i == 0 ? Color.Red : "#8CA0C4"))),
                part.needle),
            Friend("grandpa", -640, Pose.Cheer, .54f),
            .. part.cardTransList,
        ]));
    }

    public Node V8()
    {
        (string Who, string One, string Other)[] riddles =
        [
            ("snail", "She has no arms.", "But she rows with her horns."),
            ("pip", "You can't see her behind the drum.", "But one yellow feather sticks out."),
            ("fox", "He has a telescope, and he is always hungry.", "Look at his orange tail!"),
            ("grandma", "She cooks for three teams.", "The last rice dumpling is for them."),
            ("bear", "He's big and brown, and his boat is low in the water.", "He shouts: \"We are first!\""),
            ("panda", "He's black and white.", "A coconut sits on his head."),
            ("zarir", "He's the captain, and he has a mask on his face.", "He forgets the word \"stop\"."),
            ("rabbit", "She hears the drum with long, long ears.", "She's more in the air than on the ground."),
            ("owl", "She flies over the river.", "Her eyes are as big as two moons."),
            ("mouse", "She's small and grey, and she squeaks.", "In the yellow boat she sits in front of Snail."),
        ];
        int[] mixed = [3, 7, 1, 9, 5, 0, 8, 2, 6, 4];
        (string Name, Sprite Picture)[] heads = [.. mixed.Select(i => riddles[i].Who).Select(who => (who, Role.Of(who).Head))];
        var answers = StageFor(heads, Staging.Pond);
        const string ask = "Who is it?";
        var part = new C7_L22_V8
        {
            who_str = ask,
            who_clip = Spoken(ask),
            data = [.. riddles.Select(r => new C7_L22_V8_Data { strs = [r.One, r.Other], clips = Spoken([r.One, r.Other]) })],
            problems = [.. riddles.Select(r => new Question { _answer = r.Who })],
            cards = [.. heads.Select(h => new Card { _identifier = h.Name, _sprite = h.Picture })],
            cardTransList = answers.Cards,
        };
        return WithCounter(On(Place.River, Scene(part, [answers.Scenery, .. answers.Cards])), part, Grows.Ship);
    }
}
