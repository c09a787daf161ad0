using static Kestova.Camps.Houses;
using static Kestova.Camps.Jobs;

namespace Kestova.Camps;

/// <summary>Every day Pip takes another hat out of the box, and her friends are glad when it's Sunday.</summary>
public sealed class C6_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What does she do?", "👩‍🚒");

    public override Place[] Places =>
    [
        Place.Room,
        Place.Street,
        Place.Restaurant,
        Place.Street,
        Place.Playground,
        Place.Classroom,
        Place.Museum,
        Place.Street,
    ];

    public override string[] Hosts => ["owl", "pip", "robot", "mum", "jun", "mei", "fox", "bear"];

    public override Word[] Words =>
    [
        new("job", "job", "Three hats, three jobs!", "Mum has one, and Dad has one. They do it every day."),
        new("firefighter", Firefighter, "She has a long ladder and a lot of water.", "Who comes with water, day and night?"),
        new("police officer", Officer, "She helps people on the road.", "A little girl can't cross the road. Who helps her?"),
        new("mechanic", Mechanic, "He makes old cars run again.", "Who is under the broken car?"),
        new("builder", Builder, "He puts stone on stone, up to the roof.", "Who needs a wall for a new house?"),
        new("waiter", "waiter", "He carries your soup, and he doesn't run.", "Tea for the lady, juice for the boy! Who brings them?"),
    ];

    public override Phrase[] Phrases => ["What does she do?", "She is a firefighter."];

    public override Phrase[] Tale => ["Pip is a builder on Monday and a waiter on Tuesday, and every day she has a new job.", "On Sunday she is just Pip."];

    static Node Pip(float x,
        Pose pose, string? hat = null, float size = 1.2f, Sprite? holds = null) => Friend("pip", x, pose, size, holds: holds, wears: hat);

    static Node Umbrella(string who, float x, float size = .95f) => Friend(who, x, Pose.PointUp, size, holds: "☂️");

    // From behind.
    static Node Sofa() => Group("sofa", 40, -250, 1440, 330,
        Flat("back", 0, 20, 1300, 290, "#5B8DEF", 70),
        Flat("arm", -650, -30, 150, 260, "#3F6FD1", 60),
        Flat("arm", 650, -30, 150, 260, "#3F6FD1", 60));

    // The tower shakes, but it stands.
    static Node Tower(float x) => Group("tower",
        x, -60, 320, 560,
        new[] { "📕", "📗", "📘", "📙", "📕" }.Select((book, i) => Pic(book, i % 2 * 26 - 13, i * 105 - 210, 210)))
        .Turns(4, .6f, .5f).Turns(-4, 1.4f, .6f).Turns(2, 2.4f, .5f);

    public Node V1() => Story(
        ([("owl", "It's Monday, Pip. What is your job today?")],
            Page(Place.Room,
                Friend("owl", -430, Pose.Read, 1.1f),
                Friend("pip", 360, Pose.Dive, 1.1f, -390),
                Pic("open-box", 330, -180, 460),
                Pic("fire-helmet", 640, -260, 180),
                Pic("cooks-hat", 60, -260, 170),
                Pic("peaked-cap", 800, -270, 160))),
        ([("pip", "I'm a builder! My tower is as big as Bear.")],
            Page(Place.Room,
                Friend("bear", -600, Pose.Stand, 1.1f).Feels(Feeling.Worried),
                Tower(-130),
                Pip(330, Pose.Carry, "builders-helmet", holds: "📗"),
                Friend("owl", 740, Pose.Eyes))),
        ([("jun", "What does she do now?"), ("panda", "It's Tuesday. She is a waiter. Hooray!")],
            Page(Place.Restaurant,
                Friend("jun", -600, Pose.Think),
                Friend("panda", -200, Pose.Sit).Does(Pose.Cheer, 3),
                Pip(1200, Pose.Run, holds: "🍜").Moves(420, Ground, .8f, 2.4f),
                Pic("🍽️", 700, 60, 170).Moves(820, -260, 2, .8f))),
        ([("panda", "Where are my noodles?")],
            Page(Place.Restaurant, Friend("panda", -200, Pose.Think, 1.15f, wears: "🍜").Feels(Feeling.Surprised), Pip(420, Pose.Laugh))),
        ([("pip", "Stop! I'm a police officer. You're going too fast!")],
            Page(Place.Street, Pip(-430, Pose.Point, "peaked-cap", 1.4f), Friend("snail", 820, size: 1.3f).Moves(500, Ground, .3f, 4))),
        ([("snail", "Me? Too fast? Thank you!")],
            Page(Place.Street,
                Pip(-560, Pose.Think, "peaked-cap").Looks(8),
                Friend("snail", 150, size: 2.1f).Moves(120, Ground + 60, .6f, .3f).Moves(120, Ground, .9f, .3f),
                Pic("🏅", 160, -210, 110).Comes(1.4f))),
        ([("bear", "Is she a mechanic today?"), ("fox", "Yes. And where are your wheels?")],
            Page(Place.Hills,
            [
                Pic("🚗", -380, -180, 520).Turns(-6, .4f, .4f),
                Friend("bear", -780, Pose.Head, .95f),
                Pip(60, Pose.Hold, "builders-helmet", holds: "🔧"),
                .. Wheels(),
                Friend("fox", 430, Pose.Laugh),
            ])),
        ([("pip", "Fire! Fire! I'm a firefighter!")],
            Page(Place.Kitchen,
                Pip(-560, Pose.Run, "fire-helmet", 1.3f, "🪣").Moves(-60, Ground, .2f, 2.6f),
                Flat("door", 480, -60, 380, 580, "#A9704A", 20),
                Flat("light", 480, -60, 320, 540, "#FFD76A", 14),
                Big("✨", 480, 0, 260))),
        ([("grandpa", "That's my birthday cake. I'm eighty!")],
            Page(Place.Kitchen,
                Friend("grandpa", -400, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Pic("💦", -400, 330, 190),
                Table(130, Ground, 460, 190),
                Big("🎂", 130, 0, 330),
                Pic("💧", 20, 190, 100),
                Pic("💧", 250, 160, 80),
                Pill("puddle", 130, -380, 900, 60, "#8AD4F8"),
                Pip(640, Pose.Hold, "fire-helmet", holds: "🪣").Feels(Feeling.Shy))),
        ([("fox", "It's Sunday. What does she do today?")],
            Page(Place.Room, Umbrella("bear", -480), Umbrella("fox", -130), Umbrella("owl", 220), Umbrella("panda", 560), Sofa())),
        ([("pip", "Nothing! Today I'm just Pip.")],
            Page(Place.Bedroom, Friend("pip", 0, Pose.SleepInBed, 1.6f).Feels(Feeling.Happy), Pic("open-box", 720, -250, 260))),
        ([("grandpa", "That's the best job for you!")],
            Page(Place.Bedroom,
                Umbrella("fox", -700).Does(Pose.Cheer, 1.6f),
                Together("grandpa", Pose.Hug, "pip", -60, 1.1f),
                Umbrella("bear", 560).Does(Pose.Clap, 1.2f))));

    static Node[] Wheels() => [.. Enumerable.Range(0, 4).Select(i =>
        Pic("🛞", -500 + i * 90, -290, 130).Moves(500 + i * 150, -290 - i % 2 * 40, .5f + i * .3f, 3).Turns(-720, .5f + i * .3f, 3))];

    // They stand in the street, and go to work as soon as they are told about or found.
    public Node V2()
    {
        static Node Worker(string who, Pose pose, Sprite? holds = null) => Friend(who, 0, pose, .8f, -230, holds);
        (Node Waits, Node[] Works)[] people =
        [
            (Pic("job", 0, 60, 290),
                [Pic("job", 0, 60, 290), .. new[] { "fire-helmet", "cooks-hat", "peaked-cap" }.Select((hat, i) => Pic(hat, i * 95 - 95, -120, 110).Bobs(0, 70, .2f + i * .3f))]),
            (Worker(Firefighter, Pose.Hold, "🧯"),
                [Worker(Firefighter, Pose.Hold, "🧯"), Pic("🔥", 90, -170, 170).Grows(.3f, .6f, .8f).Leaves(1.4f), Pic("💦", 60, -90, 130).Comes(.3f).Leaves(1.4f)]),
            (Worker(Officer, Pose.Stand), [Worker(Officer, Pose.PointUp), Friend("mei", -150, Pose.Walk, .42f, -240).Moves(110, -240, .2f, 1.8f)]),
            (Worker(Mechanic, Pose.Stand, "🔧"), [Worker(Mechanic, Pose.Kneel, "🔧"), Pic("🚗", 0, -170, 250).Bobs(0, 50, .5f).Bobs(0, 30, 1.2f)]),
            (Worker(Builder, Pose.Stand, "🧱"),
                [Worker(Builder, Pose.Carry, "🧱"), .. InRows(6, 2, 105, 62, 70, -175).Reverse().Select((at, i) => Pic("🧱", at.X, at.Y, 110).Comes(.1f + i * .2f))]),
            (Worker(Waiter, Pose.Stand, "🍽️"), [Worker(Waiter, Pose.Bow), Pic("soup", 80, -170, 170).Comes(.3f)]),
        ];
        int[] order = [3, 4, 5, 2, 1, 0];
        var part = new NewIntroTapPart
        {
            introSectionCount = Words.Length - 1,
            rightAudio = "fx:right",
            answerList = [.. order.Select(i => Words[i].Text)],
        };
        Tell(part, [.. Words.Select(w => w.Sentence), .. order.Select(i => Words[i].Question)]);
        part._parent = Group("people", 0, 0, World.Width, World.Height, Words.Zip(people, SideBySide(Words.Length, 312)).Select(p =>
            Playing(p.First.Text, p.Third, -90, 300, 520, AsOne(p.Second.Waits).At(p.Third, -90), AsOne(p.Second.Works).At(p.Third, -90))
                .Calls(part.buttonCallBack)));
        part._parent[0]["right"].Show();
        return Scene(part, [new Backdrop(Place.Hills), .. Road(), part._parent, Ear(part)]);
    }

    public Node V3() => Dialogue(
        ("robot knocks comes", "Beep! I want a job. Can I be a waiter?", "grandma sits at 700"),
        (Waiter + " happy shakehands at robot", "Yes, please! Grandma wants a cup of tea.", "robot happy shakehands"),
        ("robot oil-can carries at 330", "Beep! Here is your hot oil.", Waiter + " at -560"),
        ("grandma surprised sits", "Oil? I'm not a tractor!", "robot oil-can surprised, " + Waiter + " worried head"),
        (Waiter + " worried thinks", "Hmm. What can you do, Robot?", "robot sad at 0"),
        ("robot proud 🔨", "My arm is a hammer, and my nose is a lamp.", "grandma happy sits, " + Waiter + " surprised"),
        (Mechanic + " happy comes hugs at robot", "Wonderful! You are my new mechanic!", "robot happy hugback"),
        ("robot yummy drinks oil-can", "Yummy! I love my new job.", Mechanic + " happy claps at 330, grandma laughs, " + Waiter + " bows"));

    public Node V4()
    {
        (string Who, Sprite Face, string Place, Sprite Picture, Node Works, string Line, string Reply)[] jobs =
        [
            ("firefighter",
                Firefighter, "fire engine", "🚒",
                Friend(Firefighter, 110, Pose.Wave, .5f, -200),
                "The firefighter is looking for her red engine.", "Up she climbs. Ding, ding, ding!"),
            ("mechanic",
                Mechanic, "garage", "garage",
                Friend(Mechanic, 110, Pose.Hold, .5f, -200, "oil-can"),
                "The mechanic hears a car. It coughs!", "He gives it some oil, and it feels good."),
            ("builder",
                Builder, "new house", "half a house",
                Friend(Builder, 110, Pose.Carry, .5f, -200, "🧱"),
                "The builder needs his new house.", "One more wall, and then the roof."),
            ("police officer",
                Officer, "traffic light", "🚦",
                Friend(Officer, 130, Pose.Point, .5f, -200),
                "The police officer goes to the busy road.", "Cars stop, and ten ducks walk across."),
            ("waiter", PictureOf("waiter"), "restaurant", "restaurant",
                Friend(Waiter, 110, Pose.Bow, .5f, -200),
                "Plates, glasses, hungry people! Bring the waiter.", "He bows, and the soup stays in the bowl."),
            ("doctor", "👩🏻‍⚕️", "hospital",
                Hospital,
                Friend("👩🏻‍⚕️", 110, Pose.Hold, .5f, -200, "🩺"),
                "The doctor puts on her white coat.", "Good morning! Who has a cough?"),
            ("teacher", "👩🏻‍🏫", "school",
                School,
                Friend("👩🏻‍🏫", 110, Pose.Hold, .5f, -200, "🍎"),
                "Twenty children are waiting for their teacher.", "They have an apple for her."),
            ("farmer", "👨🏻‍🌾", "barn", "barn",
                Friend("👨🏻‍🌾", 110, Pose.Hold, .5f, -200, "🪣"),
                "The cows call the farmer.", "Moo! That means \"Breakfast, please!\""),
        ];
        var part = new C6_L03_V4 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        var places = jobs.Select((j, i) => Group(j.Place,
            (i % 4 - 1.5f) * 450,
            130, 420, 420, new Shape { Color = Color.Clear },
            Pic(j.Picture, 0, 0, 420),
            Later(Group("right", 0, 0, 420, 420, new PopUp(), j.Works)),
            WrongSign(200))).ToArray();
        part.slotItemList = places;
        part.slotItems = [.. jobs.Select(j => new Card { _identifier = j.Place, _rightdescription = j.Reply, _rightaudio = Spoken(j.Reply) })];
        part.dragItems = [.. jobs.Select(j => new Card { _identifier = j.Who, _sprite = j.Face })];
        part.dragItemList = [.. jobs.Select(j => DragCard(j.Who, 200, 200, j.Face))];
        part.problems = [.. jobs.Select(j => Ask(j.Line, $"{j.Who},{j.Place}"))];
        int[] order = [4, 1, 6, 0, 3, 7, 2, 5];
        return On(Place.Street, Scene(part,
            Group("content", 0, 0, World.Width, World.Height, Group("panel", 0, 0, World.Width, World.Height,
                Group("town", 0, 0, World.Width, World.Height, [new Backdrop(Place.Hills), .. Road(), .. places[..4]]),
                Later(Group("village", 0, 0, World.Width, World.Height, [new Backdrop(Place.Farm), .. places[4..]])))),
            Group("people", 0, -225, World.Width, 200, order.Select((job, i) => Home(part.dragItemList[job], (i - 3.5f) * 226)))));
    }

    string[] Names => [.. Words.Select(w => w.Text)];

    public Node V5()
    {
        var part = new C6_L03_V5_quiz();
        (string Name, string Line, string Reply)[] asked =
        [
            ("mechanic", "I have oil on my nose and a wheel in my hand.", "He is a mechanic. The wheel is for Bear."),
            ("waiter", "Would anybody like more bread?", "He is a waiter, and he likes hungry bears."),
            ("job", "Hats on! We all need one of these to earn money.", "What a lot of jobs!"),
            ("builder", "My house has no windows yet.", "He is a builder. He sleeps under the stars."),
            ("police officer", "Red light! Please wait, Fox.", "She is a police officer, and Fox waits."),
            ("firefighter", "There is a cat on the roof, and I have a ladder.", "She is a firefighter. The cat says thank you."),
        ];
        // Everybody is at work, and gets what the riddle is about.
        static Node Works(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, .64f, -330, holds);
        var scene = part.LooksFor(Place.Playground, [Friend("jun", -820, Pose.Point, .72f)],
        [
            Playing("job", 120, 345, 420, 200, Pic("job", 120, 345, 400),
                [
                    Pic("job", 120, 345, 400).Wobbles(8, .1f),
                    .. new[] { "fire-helmet", "cooks-hat", "peaked-cap" }.Select((hat, i) => Pic(hat, i * 130 - 10, 330, 130).Moves(i * 450 - 330, 110, .1f, .7f)),
                ]),
            Playing("mechanic", -520, -130, 310, 420,
                AsOne(Works(Mechanic, -570, Pose.Hold, "🔧"), Pic("flat-tyre", -440, -280, 150)),
                Works(Mechanic, -570, Pose.Cheer, "🔧"), Pic("🚗", -430, -250, 260).Bobs(0, 40, .4f), Pic("🐻", -430, -150, 110).Comes(.2f)),
            Playing("firefighter", -180, -90, 330, 500,
                AsOne(Pic("🏠", -120, -150, 360), Pic("🐈", -118, 28, 120), Works(Firefighter, -250, Pose.Stand)),
                Pic("🏠", -120, -150, 360), Pic("🪜", -20, -130, 330), Works(Firefighter, -250, Pose.Cheer),
                Pic("🐈", -118, 28, 120).Moves(-70, -290, .4f, 1), Pic("❤️", -50, -180, 90).Comes(1.4f)),
            Playing("builder", 190, -120, 330, 440,
                AsOne(Pic("half a house", 250, -170, 330), Works(Builder, 120, Pose.Hold, "🧱")),
                Pic("half a house", 250, -170, 330), Works(Builder, 190, Pose.Sleep), Pic("🌙", 300, 70, 130).Comes(.2f), Pic("💤", 170, 90, 110).Comes(.5f)),
            Playing("waiter", 520, -130, 290, 420,
                AsOne(Works(Waiter, 460, Pose.Stand), Table(570, -335, 190, 110), Pic("🍞", 570, -190, 120)),
                Works(Waiter, 460, Pose.Bow), Table(570, -335, 190, 110), Pic("🍞", 570, -190, 120).Moves(600, -60, .3f, .4f).Leaves(.9f), Friend("bear", 640, Pose.Eat, .42f, -335)),
            Playing("police officer", 815, -100, 260, 480,
                AsOne(Pic("🚦", 730, -60, 230), Pill("post", 730, -255, 24, 170, "#5B6479"), Works(Officer, 850, Pose.Stand)),
                Pic("🚦", 730, -60, 230), Pill("post", 730, -255, 24, 170, "#5B6479"), Works(Officer, 850, Pose.PointUp), Friend("fox", 660, Pose.Stand, .42f, -335)),
        ],
        [.. asked.Select(a => (a.Line, a.Name))]);
        return scene.Replies([.. part.cards.Select(card => asked.First(a => a.Name == card._identifier).Reply)]);
    }

    public Node V6() => By(new C6_L03_V6(), () => FillTheGaps(("Mei draws her family at work.",
        Page(Place.Classroom, Friend("mei", 0, Pose.Draw, 1.4f))), "Fox rubs out one word in each sentence. Help Mei!",
        ("My aunt is a [firefighter], and smoke can't stop her.",
            Page(Place.Street, Friend(Firefighter, -250, Pose.Run, 1.05f, holds: "🧯"), Big("smoke", 400, -60, 600))),
        ("My uncle is a [builder]. His walls are straight.",
            Page(Place.Hills, Friend(Builder, -450, Pose.Carry, 1.05f, holds: "🧱"), House("half a house", 300, 800))),
        ("Grandpa is a [mechanic], and all his cars sing.",
            Page(Place.Street,
                Friend("grandpa", -500, Pose.Hold, 1.2f, holds: "🔧"),
                Big("🚗", 80, -120, 460),
                Big("🚙", 600, -120, 460),
                Big("🎵", 80, 220, 170),
                Big("🎵", 600, 260, 170))),
        ("My cousin is a [waiter]. Ten soups fit on his arms.",
            Page(Place.Restaurant,
            [
                Friend(Waiter, 0, Pose.Cheer, 1.05f),
                .. InRows(5, 3, 190, 180, 0, 120).SelectMany(at => new[] { Pic("soup", at.X - 490, at.Y, 170), Pic("soup", at.X + 490, at.Y, 170) }),
            ])),
        ("My mum is a [police officer]. Fast cars don't like her.",
            Page(Place.Street, Friend(Officer, -330, Pose.Point, 1.05f), Big("🏎️", 430, -140, 560))),
        ("I paint all day. That's my [job]!", Page(Place.Classroom, Friend("mei", 0, Pose.Paint, 1.4f)))));

    public Node V7()
    {
        (Sprite Photo, string Line, string Answer, string Right, string Wrong)[] photos =
        [
            ("a wet helmet",
                "Whose helmet is this? What does she do?", "firefighter", "Yes! She is a firefighter.", "It's wet. She is a firefighter."),
            ("a soupy bow tie", "What does he do?", "waiter", "Right, he is a waiter. It's tomato soup!", "That's soup. He is a waiter."),
            ("an oily towel", "And what does he do?", "mechanic", "Yes, he is a mechanic. Poor towel!", "That's car oil. He is a mechanic."),
            ("🚓", "Who drives this car?", "police officer", "Right, a police officer drives it.", "Look at the blue light! It's a police officer."),
            ("lunch on a wall", "Who has lunch on a wall?", "builder", "Yes! High up sits the builder.", "Up there sits the builder."),
        ];
        var picture = new Picture(photos[0].Photo) { Touchable = false };
        var part = new C6_L03_V7
        {
            topImg = picture,
            data = [.. photos.Select(p => p.Photo)],
            rText = [.. photos.Select(p => p.Right)],
            right = Spoken(photos.Select(p => p.Right)),
        };
        part.problems = [.. photos.Select(p => Ask(p.Line, p.Answer, p.Wrong))];
        part.cards = [.. Words.Select(w => CardOf(w)).Select(c => new Card
        {
            _identifier = c._identifier,
            _sprite = c._sprite,
            _rightaudio = "fx:right",
        })];
        part.cardTransList = [.. Names.Select((name, i) => CardNode(name, 216, 216, BoardX + (i - 2.5f) * 232, -190))];
        // Whoever is found comes to look at the photo, too.
        Node[] people =
        [
            .. new[] { Firefighter, Waiter, Mechanic, Officer, Builder }.Zip([-430f, 620, -240, 750, 880], (who, x) => Later(Friend(who, x, Pose.Wave, .5f, -70))),
        ];
        foreach (var (who, photo) in people.Zip(photos)) part.Changes(photo.Answer, new() { Does = who });
        return On(Place.Museum,
            Scene(part,
            [
                Host(),
                .. people,
                Panel("golden frame",
                    BoardX, 205, 620, 500, "#F2B233",
                    Panel("photo", 0, 0, 560, 440, "#FFFDF5", new Node("picture") { With = { picture } }.Fill(24))),
                .. part.cardTransList,
            ]));
    }

    const float BoardX = 195;

    public Node V8()
    {
        (string Name, string Who, (string Thing, Sprite Picture, string Line, string Reply)[] Wants)[] people =
        [
            ("firefighter",
                Firefighter,
                [
                    ("helmet", "⛑️", "She needs something hard for her head.", "It's red, like her engine."),
                    ("fire extinguisher", "🧯", "And something to put out little fires.", "Psssh! No more fire."),
                ]),
            ("mechanic",
                Mechanic,
                [
                    ("screwdriver", "🪛", "He turns screws with it.", "Left, right, left. Done!"),
                    ("wheel", "🛞", "The car has only three of these.", "Now it has four again."),
                ]),
            ("builder",
                Builder,
                [
                    ("bricks", "🧱", "They are red, and they make a wall.", "One, two, three, a wall!"),
                    ("hammer", "🔨", "Knock, knock! What makes that noise?", "Careful with your thumb!"),
                ]),
            ("waiter",
                Waiter,
                [
                    ("bowl", "🥣", "The soup is ready, but he can't carry it in his hands.", "Now it can go to table two."),
                    ("notebook", "📓", "He writes \"two teas and a cake\" on it.", "And one more cake for Panda."),
                ]),
            ("police officer",
                Officer,
                [
                    ("police car", "🚓", "She drives it through the town.", "Off she goes, nice and slow."),
                    ("radio", "📻", "She wants to talk to her friend at the station.", "Hello, hello! Can you hear me?"),
                ]),
        ];
        (string Name, string Who, (string Thing, Sprite Picture, string Line, string Reply)[] Wants)[] others =
        [
            ("doctor", "👩🏻‍⚕️", [("stethoscope", "🩺", "The doctor listens to your heart with it.", "Boom, boom! You're fine.")]),
            ("farmer", "👨🏻‍🌾", [("tractor", "🚜", "The farmer rides on it.", "Hens, off the road!")]),
            ("teacher", "👩🏻‍🏫", [("book", "📖", "The teacher reads to the children.", "Page one: a fox has a job.")]),
            ("pilot", "👨🏻‍✈️", [("plane", "✈️", "The pilot needs it to fly.", "Fly, Pip, fly!")]),
            ("cook", "👨🏻‍🍳", [("pan", "🍳", "The cook makes pancakes in it.", "Hop! One for you, one for me.")]),
        ];
        var part = new C6_L03_V8 { dragMode = ITemDragDropMode.SlotMultiItem };
        var scene = Scene(part, Host());
        foreach (var (board, asked) in new[] { ("", people), ("1", others) })
        {
            Node[] rows = [.. asked.Select((p, i) =>
            {
                // Whoever gets something holds it, and puts down what came before.
                var (stands, before) = (Person(), p.Wants[0].Picture);
                Node[] holds = [.. p.Wants.Select(w => Person(w.Picture).Feels(Feeling.Happy))];
                return Group(p.Name, 225 + (i - 2) * 296, 115, 280, 500,
                [
                    new Shape { Color = Color.Clear },
                    Later("select", Group("", 0, 0, 280, 500, Pill("light", 0, -30, 280, 470, "#FFF1A8B0"))),
                    stands,
                    .. p.Wants.Select((w, k) => Later(w.Thing, AsOne(new Instead { of = stands }, holds[k],
                        k == 0 ? null : new Instead { of = holds[0] }, k == 0 ? null : Pic(before, -75, -190, 130)))),
                ]);

                Node Person(Sprite? thing = null) => Friend(p.Who, 0, Pose.Stand, .68f, -235, thing);
            })];
            var things = asked.SelectMany(p => p.Wants).Select(w => (w.Thing, w.Picture)).OrderBy(w => w.Thing, StringComparer.Ordinal).ToArray();
            var step = Math.Min(200, 1500f / things.Length);
            Node[] cards = [.. things.Select(t => DragCard(t.Thing, step - 14, step - 14, t.Picture))];
            part.slotItemList = [.. part.slotItemList, .. rows];
            part.slotItems = [.. part.slotItems, .. asked.Select(p => new Card { _identifier = p.Name })];
            part.dragItemList = [.. part.dragItemList, .. cards];
            part.dragItems = [.. part.dragItems, .. things.Select(t => new Card { _identifier = t.Thing, _sprite = t.Picture })];
            part.problems = [.. part.problems, .. asked.SelectMany(p => p.Wants.Select(w => Ask(w.Line, $"{w.Thing},{p.Name}", w.Reply)))];
            scene.Add(Named("QuizPanel" + board, Group("", 0, 0, World.Width, World.Height, rows)));
            scene.Add(Named("ButtonPanel" + board,
                Group("", 0, 0, World.Width, World.Height, cards.Select((card, i) => Home(card, 180 + (i - (cards.Length - 1) / 2f) * step, -240)))));
        }
        scene["QuizPanel1"].Hide();
        scene["ButtonPanel1"].Hide();
        return WithCounter(On(Place.Street, scene), part, Grows.Rocket);
    }
}
