using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The cat is a dangerous tiger, but she sleeps in every scene. A new title saves the film, and she wins a prize for it.</summary>
public sealed class C12_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Lights, camera, action!", "🎬");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Theatre,
        Place.Street,
        Place.Bedroom,
        Place.Garden,
        Place.Jungle,
        Place.Street,
        Place.Party,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "fox", "rabbit", "bear", "owl", "jun", "pip", "panda", "mei"];

    public override Word[] Words =>
    [
        new("director", Director),
        new("film camera", "🎥"),
        new("scene", SceneOf),
        new("script", "📃"),
        new("role", Role),
        new("stunt", Stunt),
        new("ending", Ending),
        new("yet", Yet),
    ];

    public override Phrase[] Phrases => ["Have you seen this film yet?", "Not yet.", ("It's the best film I've ever seen.", "director")];

    public override Phrase[] Tale => ["The friends make a film about a dangerous tiger.",  "The cat who plays it falls asleep in every scene."];

    const string Cat = "🐱";

    const string Director = "owl on a folding chair",
    SceneOf = "fox before painted trees",
    Role = "cat becomes a tiger",
    Stunt = "rabbit on a rope",
    Ending = "screen with an end",
    Yet = "list with an empty box",
        Cup = "cat in a golden cup", Biscuit = "biscuit with a cape", Ghost = "panda full of flour", Duck = "princess and duck", TigerStripes = "tiger stripes";

    static Node Horn(float x, float y, float size) => Pic("📣", x, y, size);

    static Node Tiger(float x, Pose pose, float size = 1.2f, float y = Kit.Ground) =>
        Friend(Cat, x, pose, size, y).Dressed(shirt: "#FF9F3A", trousers: "#FF9F3A", front: TigerStripes);

    static Node Stripe(float x, int i) => Box(x, 230 - i * 115, 230, 44, 22, "#4A2E22").Turned(x < 0 ? -14 : 14);

    static Node Bush(float x, float size) => Pic("🌴", x, size / 2 - 350, size);

    // The screen of a cinema, with whatever is on.
    static Node Screen(float width, params IEnumerable<Node> shows) => Group("screen", 0, 0, width, width * .6f,
        [Box(0, 0, width, width * .6f, 24, "#2B3147"), Box(0, 0, width - 40, width * .6f - 40, 14, "#FFF9E8"), .. shows]);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(TigerStripes, () => [Box(0, 0, 600, 600, 0, "#FF9F3A"), .. Enumerable.Range(0, 5).SelectMany(i => new[] { Stripe(-170, i), Stripe(170, i) })]);
        Sprite.Paint(Director, () => [Pic("directors-chair", -20, -60, 480), Friend("owl", -20, Pose.Sit, .95f, -180), Horn(190, 130, 210)]);
        Sprite.Paint(SceneOf, () =>
        [
            Pic("🌴", -190, 40, 440),
            Pic("🌴", 190, 40, 440),
            Friend("fox", 0, Pose.Cheer, .9f, -280),
            Pic("🎬", 190, -180, 200),
        ]);
        Sprite.Paint(Role, () => [Tiger(-40, Pose.Stand, 1.05f, -290), Pic("paper-crown", -40, 245, 210), Pic("🖌️", 200, -30, 230)]);
        Sprite.Paint(Stunt, () =>
        [
            Cord("#B97B4B", 16, new(110, 300), new(60, 130)),
            Friend("rabbit", 20, Pose.Jump, .9f, -110).Turned(14),
            Pic("🎂", -130, -190, 230),
        ]);
        Sprite.Paint(Ending, () => [Screen(590, Text("The End", 130, 0, 0, 540, weight: 800))]);
        Sprite.Paint(Yet, () =>
        [
            Box(0, 0, 480, 580, 30, "#FFFDF2", "#F6E8C6").Edged(10, "#5C8FD8"),
            .. new[] { 170f, 0, -170 }.SelectMany((y, i) => new Node?[]
            {
                Box(-130, y, 120, 120, 20, i == 2 ? "#FFE27A" : Color.White).Edged(10, "#5C8FD8"),
                Box(90, y, 210, 26, 13, "#B9C6DC"),
                i == 2 ? null : Pic("✔️", -130, y, 90),
            }).OfType<Node>(),
        ]);
        Sprite.Paint(Cup, () => [Pic("🏆", 0, -70, 460), Pic(Cat, 0, 130, 250), Pic("💤", 170, 230, 120)]);
        Sprite.Paint(Biscuit, () => [Pic("cape", 0, -60, 560), Pic("🍪", 0, 40, 400)]);
        Sprite.Paint(Ghost, () =>
        [
            Friend("panda", 0, Pose.Cheer, 1.1f, -290).Dressed(shirt: Color.White, trousers: Color.White),
            Pic("flour", 190, -190, 200),
        ]);
        Sprite.Paint(Duck, () => [Friend("👸🏻", -120, Pose.Bow, .95f, -290), Pic("🦆", 150, -170, 260), Pic("❤️", 60, 170, 140)]);
    }

    static Node Studio(params IEnumerable<IPiece?> with) => Page(Place.Jungle, with);

    public Node V1() => Story(
        ([("owl proud", "I'm the director! Our film is called \"The Dangerous Tiger\".")],
            Page(Place.Theatre, Pic(Director, -260, -30, 760), Pic("🎬", 440, 0, 460))),
        ([("mei", "You've got the main role, cat. Hold still!")],
            Page(Place.Theatre, Friend("mei", -330, Pose.Paint, 1.25f), Tiger(260, Pose.WakeUp, 1.3f).Feels(Feeling.Tired))),
        ([("jun", "Scene one. Action!")],
            Studio(Friend("jun", -360, Pose.TakeAPhoto, 1.25f), Pic("🎥", -60, 60, 260), Tiger(480, Pose.Stand, 1.2f).Feels(Feeling.Tired))),
        ([("fox scared", "Help! A tiger!"), ("🐱 tired", "Purr … purr …")],
            Studio(
                Pic("cape", -330, -90, 400),
                Friend("fox", -300, Pose.Run, 1.25f),
                Tiger(330, Pose.Sleep, 1.2f),
                Pic("💤", 640, 120, 200).Comes(1.6f))),
        ([("owl angry", "Cut! Have you read the script yet?"), ("🐱 tired", "Not yet.")],
            Studio(Friend("owl", -420, Pose.Shout, 1.25f), Pic("📃", -60, 40, 220), Tiger(380, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Tired))),
        ([("bear shouts", "Then I'll roar for her. Roaaar!")],
            Studio(
                Bush(-640, 620).Turns(-60, 1, .8f),
                Friend("bear", -240, Pose.Shout, 1.3f),
                Bush(60, 420),
                Tiger(560, Pose.Sleep, 1.15f),
                Pic("💤", 780, 100, 170))),
        ([("rabbit happy", "And I'll do the stunt!")],
            Studio(
                Tiger(-520, Pose.Sleep, 1.1f),
                Friend("rabbit", -700, Pose.Jump, 1.1f, 0).Moves(-100, 120, .3f, 1.1f).Moves(480, -120, 1.4f, .8f),
                Pic("🎂", 480, -170, 420))),
        ([("owl sad", "Asleep in every scene! And we have no ending.")],
            Page(Place.Theatre, Friend("owl", -300, Pose.Shoulders, 1.35f), Pic("🎞️", 320, 0, 560), Tiger(700, Pose.Sleep, .8f))),
        ([("mouse", "Perhaps we just have the wrong title.")],
            Page(Place.Theatre,
                Panel("poster", 330, 60, 760, 560, "#FFF1C9",
                    Pic("sleeping-cat", 0, -90, 360),
                    Text("The Dangerous Tiger", 62, 0, 190, 720, weight: 800),
                    Box(0, 190, 700, 20, 10, "#E5484D").Comes(1.2f)),
                Friend("mouse", -430, Pose.Hold, 1.9f, holds: "🖌️"))),
        ([("fox laughs", "\"The Tiger Who Couldn't Wake Up\"! Ha, ha, ha!")],
            Page(Place.Theatre,
                Screen(900, Pic("sleeping-cat", 0, -60, 360), Text("The Tiger Who Couldn't Wake Up", 52, 0, 170, 860, weight: 800)).At(0, 180),
                Friend("fox", -700, Pose.Laugh, 1),
                Friend("bear", 700, Pose.Laugh, 1))),
        ([("panda cries", "It's the best film I've ever seen!")],
            Page(Place.Theatre, Friend("panda", -160, Pose.Cry, 1.45f), Pic("🍿", 330, -190, 330), Friend("rabbit", 660, Pose.Clap, 1.05f))),
        ([("pip happy", "You've won a prize! Have you seen our film yet?"), ("🐱 tired", "Not … yet …")],
            Page(Place.Party, Friend("pip", -420, Pose.Cheer, 1.35f), Pic(Cup, 300, 0, 700), new Confetti()))).Speaks(Cat, with: "mouse");

    public Node V2() => OwnAnswersScenes.Of(new C12_L21_V2_CardQuiz(), Place.Theatre,
        new("fox", "Which film has the shortest hero and the shortest ending?", Page(Place.Theatre,
            Screen(1300, Text("The End", 200, 0, 0, 1000, weight: 800))), "biscuit",
            "Yes! It was over in one bite.", "Look for the smallest hero.",
            ("biscuit", Biscuit), ("snail", "🐌"), ("frog", "🐸")),
        new("fox", "Who arrives when the sun comes up again?", Page(Place.Desert, Pic("☀️", 300, 120, 460)), "snail",
            "Good morning, cowgirl!", "It took her all night.",
            ("train", "🚂"), ("snail", "🐌"), ("horse", "🐎")),
        new("fox", "What made the ghost white?", Page(Place.Kitchen, Pic(Ghost, 0, 0, 900)), "flour",
            "And now he's baking a cake.", "It's in every kitchen.",
            ("snow", "❄️"), ("fear", "😱"), ("flour", "flour")),
        new("fox", "Who went home without a kiss?", Page(Place.River, Pic(Duck, 0, 0, 900)), "frog",
            "Poor frog! He's writing part two.", "Look, who isn't there?",
            ("frog", "🐸"), ("duck", "🦆"), ("princess", "👸🏻")))
        .After(new C12_L21_V2(),
            ([("fox", "\"The Brave Biscuit\": It wants to cross the table."), ("bear hungry", "I'm not hungry. Yes, I am!")],
                Page(Place.Kitchen,
                    Box(0, -230, 1960, 240, 0, "#D9A06B", "#B98552"),
                    Pic(Biscuit, -640, 10, 280).Moves(330, 10, .4f, 5.4f).Leaves(6.1f),
                    Friend("bear", 640, Pose.Eyes, 1.2f, -330))),
            ([("fox", "\"Snail Goes West\": She rides into the sunset."), ("snail", "It takes me … all night.")],
                Page(
                    new Backdrop(Place.Desert, Mood.Evening),
                    Pic("☀️", 560, 160, 330).Moves(560, -160, .6f, 5),
                    Friend("snail", -240, size: 1.8f),
                    Pic("western-hat #B97B4B", -90, 90, 170))),
            ([("fox scared", "\"The Ghost in the Kitchen\": Something white comes nearer!"), ("panda", "It's me. The flour fell on my head.")],
                Page(
                    new Backdrop(Place.Kitchen, Mood.Night),
                    Pic(Ghost, 360, -100, 380).Grows(1.8f, .4f, 3),
                    Friend("fox", -520, Pose.Knees, 1.25f))),
            ([
                ("fox", "\"Love at the Pond\": A frog has waited there for years."),
                ("fox surprised", "At last a princess comes, and she kisses the duck!"),
            ],
                Page(Place.River, Pic("🐸", -480, -200, 330), Pic(Duck, 330, -60, 620).Comes(3.4f))));

    public Node V3() => Dialogue(
        ("fox points", "Have you seen this film yet?", "🎬, rabbit holds 🍿"),
        ("rabbit worried holds 🍿", "Not yet. I'm afraid of the ending.", "fox"),
        ("fox whisper", "Don't worry, they all …", "rabbit surprised"),
        ("rabbit ears", "Don't tell me!", "fox eats 🍿"),
        ("fox eats 🍿", "Mmpf mpf mmpf.", "rabbit surprised"),
        ("rabbit surprised mouth", "They all get married and open a bakery?", "fox shoulders"),
        ("fox sad shoulders", "I only said: may I have more popcorn?", "rabbit laughs")).In(Mood.Evening);

    public Node V4() => SentenceScenes.Builds(new C12_L21_V4_quiz(), Place.Bedroom,
        ("The cat / has / fallen asleep. | hasn't", Page(Place.Jungle, Tiger(0, Pose.Sleep, 1.7f), Pic("💤", 480, 230, 260), Pic("🎥", -660, -80, 380))),
        ("The cat / hasn't / woken up / yet. | has", Page(Place.Jungle, Friend("bear", -460, Pose.Drum, 1.5f), Tiger(460, Pose.Sleep, 1.4f))),
        ("The cat / has / woken up. | fallen asleep.", Page(Place.Jungle, Tiger(-160, Pose.WakeUp, 1.35f), Pic("🐟", 420, 120, 360))),
        ("The cat / has / fallen asleep / again. | yet.", Page(Place.Jungle, Tiger(-160, Pose.Sleep, 1.7f), Pic("🦴", 520, -210, 300))))
        .Telling("bear", "Action! … Do you hear that?", "I've drummed for an hour.", "Sniff, sniff! Who has brought a fish?", "The fish is gone, and so is my tiger.")
        .After(([("bear", "Oh dear! What has the cat done in my film? Build it word by word.")],
            Page(Place.Bedroom, Friend("bear", -330, Pose.Shoulders, 1.3f), Tiger(360, Pose.Sleep, 1.2f))));

    public Node V5() => WrittenSheets.Of(new C12_L21_V5(), new C_Btn_Sel_C12_L21_V5(), Place.Garden, hints: true,
        ("", ["The [director] sits here."], Page(Place.Theatre, Pic(Director, 0, 0, 960)), "Nobody else may!"),
        ("", ["Look into the [camera]!"], Page(Place.Theatre, Pic("🎥", 0, 0, 860)), "And don't blink."),
        ("", ["[Scene] one: a forest."], Page(Place.Jungle, Pic(SceneOf, 0, 0, 960)), "The trees are made of cardboard."),
        ("", ["She does the [stunt]."], Page(Place.Theatre, Pic(Stunt, 0, 0, 960)), "Poor cake!"),
        ("", ["She plays the [role] of the tiger."], Page(Place.Theatre, Pic(Role, 0, 0, 960)), "In her sleep."),
        ("", ["Have you seen this [film]?"], Page(Place.Street, Pic("🎞️", 0, 0, 800)), "It's short, and it snores."),
        ("", ["Not [yet]!"], Page(Place.Room, Pic(Yet, 0, 0, 940)), "Then come tonight."),
        ("", ["The [End]"], Page(Place.Theatre, Screen(1500)), "Bravo! All eight words are back."))
        .After(
            ([("owl worried", "The wind has taken our script!")],
                Page(Place.Garden,
                [
                    Friend("owl", -620, Pose.Run, 1.2f).Walks(-200, .3f),
                    .. Enumerable.Range(0, 5).Select(i => Pic("📃", 120 + i * 120, -60 + i % 3 * 130, 150).Moves(420 + i * 130, 260 + i % 2 * 120, .3f, 3)),
                ])),
            ([("jun effort", "I've got one page, and a bird has got the others.")],
                Page(Place.Garden, Pic("🌳", 100, 30, 820), Friend("jun", -60, Pose.Climb, 1), Pic("🐦", 620, 300, 230), Pic("📃", 690, 170, 170))),
            ([("mei", "We've found them all, but eight words have flown away.")],
                Page(Place.Garden, Friend("mei", -300, Pose.Write, 1.35f), Pic("📃", 330, 60, 560))));

    public Node V6()
    {
        var part = new C12_L21_V6();
        Mood[] hours = [Mood.Day, Mood.Rain, Mood.Night];
        var scene = part.Around(
            [Group("set", 0, 0, World.Width, World.Height,
            [
                new TurnsWithQuestions(),
                .. Enumerable.Range(0, 9).Select(i => i == 0 ? Set(0) : Later(Set(i / 3))),
            ])],
            [
                ("Owl", Director, -680, -110, 430),
                ("Jun", Doing("jun", Pose.TakeAPhoto), -330, -130, 400),
                ("Mei", Doing("mei", Pose.Paint), 20, -130, 400),
                ("Bear", Doing("bear", Pose.Carry, "🪣"), 370, -120, 420),
                ("Rabbit", Stunt, 720, 60, 400),
            ],
            [
                "jun".Asks("It's morning, and the set is empty. Who's waiting with the loudest voice?", "Owl"),
                "jun".Asks("Who'll paint the sun before it comes up?", "Mei"),
                "owl".Asks("Who walks backwards with one eye closed?", "Jun"),
                "owl".Asks("Now the storm! Who throws water over the wall? He's wet himself.", "Bear"),
                "owl".Asks("Who swings past on a rope?", "Rabbit"),
                "jun".Asks("Whose brush makes the lightning?", "Mei"),
                "mei".Asks("Everybody has gone. Who still has water in his shoes?", "Bear"),
                "mei".Asks("Who shouts \"Cut!\" in her sleep?", "Owl"),
                "mei".Asks("Who's still looking for the cat through a lens?", "Jun"),
            ]);
        // Each of them does a little more when found, in every scene again.
        (string Who, Node Comes)[] deeds =
        [
            ("Owl", Pic("🎬", 130, 160, 130).Wobbles(16, .1f)),
            ("Jun", Pic("📸", 60, 190, 130).Comes(.1f)),
            ("Mei", Pic("🌈", -70, 210, 150).Comes(.1f)),
            ("Bear", Pic("💦", -60, 210, 170).Bobs(0, 70, .1f)),
            ("Rabbit", Pic("🎉", 90, -150, 150).Comes(.1f)),
        ];
        foreach (var (who, comes) in deeds)
            part.Changes(who, new() { Does = part.cardTransList.First(c => c.Name == who).Add(Later(AsOne(comes))), Stays = false });
        return On(Place.Jungle, scene).After(
            ([("owl proud", "The director says \"Action!\" and \"Cut!\""), ("owl tired", "And sometimes \"Please wake up!\"")],
                Studio(Friend("owl", -360, Pose.Shout, 1.35f), Horn(-60, 80, 260), Tiger(460, Pose.Sleep, 1.2f))),
            ([("jun proud", "My film camera likes everything that moves."), ("jun sad", "So I haven't filmed the cat.")],
                Studio(
                    Friend("jun", -420, Pose.TakeAPhoto, 1.3f),
                    Pic("🎥", -60, 60, 300),
                    Pic("🦋", 460, 220, 170).Moves(620, 90, .3f, 3),
                    Tiger(560, Pose.Sleep, .95f))),
            ([("mei", "I paint trees, stripes and moons."), ("mei surprised", "This one is still wet. Don't … oh, Bear!")],
                Studio(
                    Friend("mei", -460, Pose.Paint, 1.25f),
                    Pic("🌙", 120, -160, 330),
                    Friend("bear", 480, Pose.Shoulders, 1.25f),
                    Pic("🌙", 480, -150, 130).Comes(3.5f))));

        // In the morning the paint is wet, at noon a storm is played, and at night only a lamp is on.
        Node Set(int hour) => new Node("hour")
        {
            With =
            {
                new Backdrop(Place.Jungle, hours[hour]),
                hour switch
                {
                    0 => [Pic("☀️", -120, 330, 220), Pic("🪣", 150, -300, 110)],
                    1 => [Pic("⚡", -120, 300, 260), Pic("🌊", 180, -320, 250)],
                    _ => new[] { Pic("🌙", -120, 330, 190), Pic("spotlight", 190, 250, 230) },
                },
            },
        }.Fill();
    }

    public Node V7() => SentenceScenes.Drags(new CardDragPartShowItem(), Place.Street, "Please drag the words back!",
        ("Have you met our tiger [yet]?", Page(Place.Theatre, Tiger(0, Pose.Sleep, 1.8f)), "pip", "Not yet? Then hurry, before she wakes up!"),
        ("It's the [best] film I've ever slept in!", Page(Place.Theatre, Pic(Cup, 0, 0, 960)), "mouse", "That's what the cat said. Then she yawned."),
        ("An [ending] that nobody expects!",
            Page(Place.Theatre, Screen(1500, Text("?", 520, 0, 0, 800, weight: 800))),
            "owl", "Please don't tell your sister."),
        ("Rabbit flies over a cake in her wildest [stunt]!", Page(Place.Theatre, Pic(Stunt, 0, 0, 960)), "rabbit", "The cake did its own stunts."))
        .After(
            ([("pip", "Our film begins on Friday, and the posters have holes!")],
                Page(Place.Street,
                    Friend("pip", -420, Pose.Hold, 1.35f, holds: "glue"),
                    Panel("poster", 330, 60, 620, 640, "#FFF1C9", Pic("sleeping-cat", 0, 60, 420), Pill("hole", -120, -220, 230, 90, "#8FA8C8")))),
            ([("panda", "The paint ate them. It was hungry paint.")],
                Page(Place.Street, Friend("panda", -260, Pose.Sweep, 1.3f), Pic("🪣", 330, -210, 330), Pic("🎨", 640, -220, 260))));

    public Node V8() => NameThem(
    [
        Taught("director", "Thank you for saying \"Action!\" four hundred times."),
        Taught("film camera", "Thank you, dear film camera! You never blinked."),
        Taught("script", "You learnt it by heart, and then you ate page nine."),
        Taught("ending", "Everybody cried there, and then the lights went on."),
        Taught("stunt", "One jump, one rope, one cake."),
        Taught("role", "What a role! She was born for it."),
    ], tells: true);

    public Node V9()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("director", PictureOf("director")),
            ("film camera", PictureOf("film camera")),
            ("script", PictureOf("script")),
            ("scene", PictureOf("scene")),
            ("role", PictureOf("role")),
            ("stunt", PictureOf("stunt")),
            ("ending", PictureOf("ending")),
            ("yet", PictureOf("yet")),
        ];
        var stage = StageFor(cards, Staging.Theatre, atOnce: 4);
        foreach (var (card, thing) in stage.Cards.Zip(cards)) card.Name = thing.Name;
        var part = new C12_L21_V9
        {
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = stage.Cards,
            problems =
            [
                Ask("Who sits on the folding chair?", "director").Reply("The director does, and nobody else may."),
                Ask("What do you look into when you wave to Grandma in the cinema?", "film camera").Reply("Into the film camera: cheese!"),
                Ask("Where can an actor find his words?", "script").Reply("They're all in the script."),
                Ask("One place, one talk, and then \"Cut!\" What was that?", "scene").Reply("That was a scene, and a good one."),
                Ask("Who's going to be the tiger? It's the biggest one!", "role").Reply("It's the main role."),
                Ask("You jump from the roof into a hundred pillows.", "stunt").Reply("A stunt needs more pillows than courage."),
                Ask("What do you never tell before the film?", "ending").Reply("Never tell the ending!"),
                Ask("Have you seen this film? Its box on my list is still empty.", "yet").Reply("Not yet! Shall we go tonight?"),
                Ask("The tiger yawns in the second one, and in the third one, too.", "scene").Reply("She sleeps in every scene."),
                Ask("\"It's the best film I've ever seen,\" says Panda. When did he cry?", "ending").Reply("At the ending, and at the popcorn."),
            ],
        };
        return WithCounter(
            On(Place.Theatre, Scene(part, [stage.Scenery, .. stage.Cards, Host()])),
            part, Grows.Rocket).Ends("mouse", "The cat has woken up! She asks: \"Has it started yet?\"");
    }
}
