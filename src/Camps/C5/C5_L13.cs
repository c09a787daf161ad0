using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Bear wants to sleep till March, but every month has something that he mustn't miss.</summary>
public sealed class C5_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("July to December", "🍉");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Beach,
        Place.Garden,
        Place.Forest,
        Place.Hills,
        Place.Park,
        Place.Farm,
        Place.Snow,
    ];

    public override string[] Hosts => ["bear", "mei", "panda", "rabbit", "mouse", "owl", "jun", "bear"];

    public override Word[] Words =>
    [
        new("July", Months.Picture("July"), "In July we eat watermelon and count the seeds.", "When do we eat watermelon?"),
        new("August", Months.Picture("August"), "In August the sun is very hot.", "When is the sun too hot for Panda?"),
        new("September", Months.Picture("September"), "School begins in September, and I'm ready!", "When do we see our teacher again?"),
        new("October", Months.Picture("October"), "In October the leaves fall.", "When is the ground covered with leaves?"),
        new("November", Months.Picture("November"), "In November we find mushrooms.", "When does Fox need his mushroom basket?"),
        new("December", Months.Picture("December"), "In December we make a snowman.", "When does a carrot become a nose?"),
    ];

    public override Phrase[] Phrases => ["In July we eat watermelon.", "School begins in September."];

    public override Phrase[] Tale => ["Bear wants to sleep from November to March.", "His friends show him the best of every month, and he is awake till December."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Months.Paint("July", "#6CC3F7", "#E4F5FF", () =>
        [
            Box(0, -170, 520, 110, 0, Views.Grass),
            Pic("🍉", 0, -5, 340),
        ]);
        Months.Paint("August", "#FF9F4D", "#FFE9A8", () =>
        [
            Box(0, -175, 520, 100, 0, "#F7D79B"),
            Pic("🌞", 0, 15, 330),
        ]);
        Months.Paint("September", "#3F9A6E", "#2C7A55", () =>
        [
            Text("A B C", 84, 0, 135, 400, 100, Color.White, weight: 800),
            Pic("🎒", 0, -45, 290),
        ]);
        Months.Paint("October", "#FFC58A", "#FFF0D0", () =>
        [
            Box(0, -175, 520, 100, 0, "#E0A255"),
            Pic("🍂", -20, 0, 300),
            Pic("🍁", 170, 110, 110),
            Pic("🍁", -180, 120, 90),
        ]);
        Months.Paint("November", "#8F9DB3", "#DDE3EA", () =>
        [
            Box(0, -170, 520, 110, 0, "#94794F"),
            Pic("brown-mushroom", -30, 0, 320),
            Pic("brown-mushroom", 170, -90, 130),
        ]);
        Months.Paint("December", "#41609B", "#A9C4E6", () =>
        [
            Oval(0, -230, 760, 240, Color.White, "#DDE9F8"),
            Pic("⛄", 0, 0, 350),
        ]);
        Sprite.Paint("red tree", 512, () => Group("", 0, 0, 780, 780, Pic("autumn tree", 0, 10, 780)));
        Sprite.Paint("sun umbrella", 512, canvas =>
        {
            Line(canvas, "M 256 60 V 500", "#C98B52", 16);
            Fill(canvas,
                "M 10 210 Q 40 40 256 34 Q 472 40 502 210 Q 440 170 379 206 Q 318 170 256 206 Q 194 170 133 206 Q 72 170 10 210 Z",
                "#FF7A6B", "#E5483F");
            Fill(canvas, "M 133 206 Q 150 60 256 34 Q 362 60 379 206 Q 318 170 256 206 Q 194 170 133 206 Z", "#FFFFFF", "#FFE9D6");
            Fill(canvas, "M 200 186 Q 212 70 256 34 Q 300 70 312 186 Q 280 182 256 206 Q 232 182 200 186 Z", "#FF7A6B", "#E5483F");
        });
        Sprite.Paint("melon skin", 512, canvas =>
        {
            Fill(canvas, "M 14 160 Q 40 470 256 470 Q 472 470 498 160 L 420 160 Q 396 372 256 372 Q 116 372 92 160 Z", "#57B85A", "#2E8B47");
            Fill(canvas, "M 62 160 Q 88 412 256 412 Q 424 412 450 160 L 420 160 Q 396 372 256 372 Q 116 372 92 160 Z", "#F4FBD9", "#E3F2BC");
            Line(canvas, "M 110 190 Q 140 352 256 356 Q 372 352 402 190", "#FF9C97", 9);
        });
    }

    // A leaf of the calendar hangs in the sky.
    Node Leaf(int month, float x = 725) => Months.Leaf(Words[month].Text, x, 290, 380);

    public Node V1() => Story(
        ([("bear", "Good night! I sleep from November to March."), ("panda", "But it's July, Bear! In July we eat watermelon.")],
            Page(Place.Meadow,
                Leaf(0),
                Friend("bear", -1150, Pose.Hold, 1.05f, holds: "🧸").Feels(Feeling.Tired).Walks(-330),
                Friend("panda", 1250, Pose.Hold, holds: "🍉").Walks(300, 2.4f))),
        ([("fox", "It's August. Come into the water!"), ("bear", "Splash! I'm not sleepy now.")],
            Page(Place.Beach,
                Leaf(1),
                Oval(230, Ground + 10, 1150, 190, "#8FDCF7", "#3FA2E6"),
                Friend("fox", 600, Pose.Swim, .9f),
                Friend("bear", -620, Pose.Cheer).Does(Pose.Jump, 2.4f).Moves(-300, -60, 2.6f, .4f).Moves(-80, Ground, 3, .4f).Does(Pose.Swim, 3.4f),
                Big("💦", -60, 60, 260).Comes(3.4f).Leaves(4.6f).Sounds("fx:splash", 3.4f))),
        ([("rabbit", "School begins in September."), ("bear", "Look! I can write my name.")],
            Page(Place.Classroom,
                Leaf(2, -330),
                Friend("rabbit", -720, Pose.Hold, holds: "🎒"),
                Friend("bear", 1250, Pose.Point).Walks(620).Feels(Feeling.Proud, 4.6f),
                Chalk("B", -60, 3),
                Chalk("E", 60, 3.5f),
                Chalk("A", 180, 4),
                Chalk("R", 300, 4.5f))),
        ([("mouse", "It's October. The leaves are falling. One, two, three …"), ("bear", "Where am I? Find me!")],
            Page(new Backdrop(Place.Forest, Mood.Evening),
            [
                Leaf(3),
                Friend("mouse", -560, Pose.Eyes, 1.2f).Does(Pose.Think, 4.6f),
                Friend("bear", 160, Pose.Cheer).Moves(160, -620, 3.2f, .5f).Leaves(3.7f),
                .. SideBySide(7, 95).Select((x, i) => Figure(i % 2 == 0 ? "🍂" : "🍁", 120 + x * .9f, 300 + i % 3 * 60, 250)
                    .Moves(140 + x, i % 2 == 0 ? -260 : -170, .4f + i * .3f, 1.6f)),
            ])),
        ([("owl", "It's November, Bear. Do you want to sleep?"), ("bear", "Not now! I have nine mushrooms. Where is number ten?")],
            Page(Place.Forest,
                Leaf(4),
                Friend("owl", -620, Pose.Point),
                Friend("bear", 60, Pose.Hold, 1.05f, holds: "🧺").Feels(Feeling.Surprised, 5),
                Figure("brown-mushroom", 830, -130, 130).Moves(450, -130, 2.4f, 4),
                Figure("🐌", 800, -265, 210).Moves(420, -265, 2.4f, 4))),
        ([("bear", "December! Let's make a snowman! Panda? Fox?"), ("bear", "Oh no. Now you are all asleep!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Snow),
                Leaf(5),
                Friend("bear", -1150, Pose.Hold, holds: "🥕").Walks(-620).Feels(Feeling.Surprised, 3.4f),
                Friend("panda", -180, Pose.Sleep, .75f, -300),
                Friend("fox", 320, Pose.Sleep, .78f),
                Friend("mouse", 750, Pose.Sleep, .9f, -310))));

    static Node Chalk(string letter, float x, float at) => Text(letter, 150, x, 235, 130, color: Color.White, weight: 800).Comes(at);

    public Node V2() => Song("mei", "express",
        ("January, February, March, April, May!", Year(Place.Meadow, Pose.Dance, "January", "February", "March", "April", "May")),
        ("June, July and August, come with me and play!", Year(Place.Beach, Pose.Jump, "June", "July", "August")),
        ("September and October, leaves fly far away!", Year(Place.Forest, Pose.Dance, "September", "October")),
        ("November and December, snowmen come to stay!", Year(Place.Snow, Pose.Cheer, "November", "December")));

    // Five months hang in two rows.
    static Node Year(Place place, Pose pose, params string[] months)
    {
        var upper = Math.Min(months.Length, 3);
        var size = months.Length > 3 ? 360 : 460 - 20 * months.Length;
        return Page(new Backdrop(place, place == Place.Snow ? Mood.Snow : Mood.Day),
        [
            Friend("mei", -640, pose, 1.1f),
            .. months.Select((month, i) => Months.Leaf(month,
                200 + SideBySide(i < upper ? upper : months.Length - upper, size + 40).ElementAt(i % 3),
                months.Length <= 3 ? 60 : i < upper ? 300 : -90,
                size)),
        ]);
    }

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Meadow,
            Friend("panda", -80, Pose.Eat, .84f, holds: "🍉").Feels(Feeling.Yummy),
            Big("🍉", 235, -170, 300)),
        Page(Place.Beach,
            Friend("fox", -60, Pose.SitOnTheGround, .9f).Feels(Feeling.Tired),
            Big("🌞", 235, 20, 280).Grows(1.15f, .5f, 1)),
        Page(Place.Classroom,
            Friend("rabbit", -80, Pose.Cheer, .84f).Feels(Feeling.Proud),
            Big("🎒", 230, -150, 330)),
        Page(new Backdrop(Place.Forest, Mood.Evening),
        [
            Pic("red tree", 60, -60, 560),
            .. Enumerable.Range(0, 9).Select(i => Pic(i % 2 == 0 ? "🍁" : "🍂", -190 + i * 62, 60 + i % 3 * 60, 90)
                .Moves(-210 + i * 68, i % 3 == 0 ? -60 : -290 + i % 2 * 40, .1f + i * .12f, .9f)),
        ]),
        Page(Place.Forest,
            Friend("fox", -70, Pose.Hold, .8f, holds: "🧺"),
            Big("brown-mushroom", 190, -190, 270),
            Big("brown-mushroom", 335, -270, 140)),
        Page(new Backdrop(Place.Snow, Mood.Snow),
            Friend("mei", -70, Pose.Cheer, .8f).Wears(Clothes.Scarf),
            Big("⛄", 215, -100, 440)));

    public Node V4() => Dialogue(
        ("fox sweeps", "Hello, Snail! Where do you want to go?", "👒 at 470 6 size .42, 🎁 at 655 -40 size .5"),
        ("snail happy", "To your summer party! It's in July!"),
        ("fox catches 🍁", "But it's October now, Snail!"),
        ("snail surprised", "October? Am I late?", "fox worried"),
        ("fox holds melon skin", "Yes. There is no more watermelon.", "snail sad"),
        ("snail happy", "Then I'm early for next July!", "sun umbrella at 600 80 size 1.9, 🎁 at 290 -260 size .5, fox surprised"))
        .Behind(
            Pic("red tree", -330, 60, 620),
            Pic("red tree", 160, 20, 520),
            Pic("🍁", -230, -300, 110),
            Pic("🍂", -60, -330, 130),
            Pic("🍁", 130, -295, 100),
            Pic("🍂", -800, -320, 120),
            Pic("🍁", 850, -325, 110))
        .From(6, new(Place.Forest, Mood.Snow));

    public Node V5() => Shadows(
    [
        new("watermelon", "🍉", "In July Panda hides behind a watermelon.", ""),
        new("sun", "🌞", "In August the sun is never tired.", ""),
        new("school bag", "🎒", "In September my school bag is new.", ""),
        new("leaves", "🍂", "In October the leaves can fly.", ""),
        new("mushroom", "brown-mushroom", "In November Snail wears a mushroom.", ""),
    ]).ToldOn(
        Told("watermelon", Mood.Day,
            Friend("panda", -60, Pose.Jump, 1.1f).Feels(Feeling.Happy),
            Pic("🍉", -60, -150, 560)),
        Told("sun", Mood.Day,
            Big("🌞", 60, 180, 480),
            Friend("fox", -420, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired)),
        Told("school bag", Mood.Day,
            Friend("rabbit", -430, Pose.Clap, 1.1f).Feels(Feeling.Proud),
            Big("🎒", 90, -60, 480)),
        Told("leaves", Mood.Evening,
            Friend("mouse", -480, Pose.Jump, 1.5f),
            Pic("🍂", 0, -250, 320).Moves(220, 330, .4f, 2.4f).Turns(60, .4f, 2.4f),
            Pic("🍁", -200, -270, 260).Moves(-90, 360, .9f, 2.4f).Turns(-70, .9f, 2.4f)),
        Told("mushroom", Mood.Rain,
            Friend("snail", 0, Pose.Cheer, 1.5f).Feels(Feeling.Happy),
            Pic("brown-mushroom", -125, 125, 250)));

    static Node Told(string word, Mood mood, params IEnumerable<Node> with) =>
        Page(new Backdrop(Place.Hills, mood), [.. with, Sign(word, 600, 330, 90)]);

    public Node V6()
    {
        var said = Words.Retold(
            "July is sweet and red.",
            "August is too hot for my scarf.",
            "In September I meet my friends again.",
            "October paints the trees.",
            "November smells of mushrooms.",
            "December gives every tree a white hat.");
        Node[] come =
        [
            Friend("panda", -330, Pose.Eat, .62f, holds: "🍉").Feels(Feeling.Yummy),
            Friend("fox", -60, Pose.SitOnTheGround, .62f).Wears(Clothes.Scarf).Feels(Feeling.Tired),
            Group("friends", 250, -180, 320, 340, Together("rabbit", Pose.Hug, "mouse", 0, .62f, -170)),
            Pic("red tree", 110, -60, 360),
            Friend("bear", 500, Pose.Hold, .66f, holds: "brown-mushroom").Feels(Feeling.Happy),
            Group("tree", 780, -130, 330, 330,
                Pic("🌲", 0, 0, 330),
                Pill("bobble", 0, 122, 44, 44, Color.White),
                Pill("white hat", 0, 80, 124, 60, Color.White)),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // When a leaf of the calendar gets its name, its month begins.
    public Node V7() => Wanted.Words(Place.Farm, Months.Wall("#D9A86C"),
        [
            Months.Begins("July", 0, "panda", Pose.Eat, "🍉"),
            Months.Begins("August", 1, "fox", Pose.Swim),
            Months.Begins("September", 2, "rabbit", Pose.Write),
            Months.Begins("October", 3, "duck", Pose.Jump, null,
                Pic("🍂", -420, 90, 100).Moves(-390, -160, .1f, 1.2f),
                Pic("🍁", -560, 90, 90).Moves(-575, -165, .3f, 1.2f)),
            Months.Begins("November", 4, "bear", Pose.Hold, "brown-mushroom"),
            Months.Begins("December", 5, "pip", Pose.Ski),
        ],
        ("July", "Panda wants his watermelon.", "Yum! It's July."),
        ("October", "Let the leaves fall!", "Hooray! It's October."),
        ("December", "We want snow!", "Whee! It's December."),
        ("August", "It's so hot. Into the water!", "Splash! It's August."),
        ("September", "School begins. Is Rabbit ready?", "Yes! It's September."),
        ("November", "Bear smells mushrooms.", "Mmm! It's November."));

    // Bear can't sleep yet: each of his dreams is a month that he mustn't miss.
    public Node V8()
    {
        static Node Cloud(float x, float y, Color color) => Group("dream", x, y, 0, 0,
            Oval(-110, -20, 190, 170, color),
            Oval(110, -25, 200, 165, color),
            Oval(-30, 50, 220, 180, color),
            Oval(60, 40, 190, 170, color),
            Oval(0, -50, 260, 150, color));
        static Node Dream(string month, float x, float y, Sprite thing, Sprite who, params Node[] more) => Playing(month,
            x, y, 390, 270,
            AsOne(Cloud(x, y, "#D5E0F2"), Pic(thing, x, y, 165)),
            [
            Cloud(x, y, Color.White),
            Pic(thing, x + 85, y - 10, 150),
            Pic(who, x - 65, y, 220).Bobs(0, 25, .1f).Bobs(0, 25, .8f),
            .. more,
        ]);
        return Closing(new CardQuizPart().LooksFor(Place.Snow, [Host()],
            [
                Dream("July", -290, 290, "🍉", Doing("panda", Pose.Eat, "🍉")),
                Dream("August", 130, 330, "🌞", Doing("fox", Pose.Swim)),
                Dream("September", 330, 75, "🎒", Doing("rabbit", Pose.Write)),
                Dream("October", -90, 40, "🍂", Doing("mouse", Pose.Jump), Pic("🍁", -130, 180, 80).Moves(-160, -60, .1f, 1)),
                Dream("November", 740, 230, "brown-mushroom", Doing("owl", Pose.Hold, "🧺")),
                Dream("December", 740, -60, "⛄", Doing("jun", Pose.Cheer)),
                Playing("bed", 230, -225, 560, 250, Pic("🛏️", 230, -215, 330),
                    Friend("bear", 230, Pose.SleepInBed, .8f, -335)),
            ],
            ("We eat it and count its black seeds. Which month is it?", "July"),
            ("School begins again, and my bag is new.", "September"),
            ("The last month makes cold noses.", "December"),
            ("The trees lose their red clothes. Which month is it?", "October"),
            ("It comes after July, and the water is warm.", "August"),
            ("Let's look for mushrooms! Which month is it?", "November"),
            ("Good night! Where does Bear want to go?", "bed"),
            ("A carrot becomes a nose. Which month is it?", "December"),
            ("I see my teacher again. Which month is it?", "September"),
            ("Jump into the leaves! Which month is it?", "October")).In(Mood.Night), Grows.Snowman)
            .Ends("bear", "Now I can sleep till March. Good night!");
    }
}
