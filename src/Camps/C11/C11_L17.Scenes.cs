/*
 * Builds the scenes of a lesson on the heartbeat, each as a tree of nodes returned by V1 to V9.
 * Paint registers three composed pictures at load time, and the scenes then use them by name like
 * any other sprite. Heart supplies the beating heart wherever a pace has to be seen. Most scenes
 * hand pages, words and answers to an inherited builder. V2 and V7 instead fill a script part that
 * finds its sections by child index, so there the order of children is part of the logic.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Who has the fastest heart? Rabbit skips and Fox runs, but Mouse wins, standing still. Then the child counts its own.</summary>
public sealed class C11_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Feel your heart beat", "💓");

    /// <summary>
    /// One entry for each scene in the order V1 to V9: the second, Zoo, is where V2 plays, and the
    /// seventh, LivingRoom, is where V7 does. Hosts runs in the same order, so reorder the two
    /// together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Park,
        Place.Zoo,
        Place.Playground,
        Place.Hospital,
        Place.Park,
        Place.Party,
        Place.LivingRoom,
        Place.Playground,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["owl", "owl", "rabbit", "fox", "mouse", "bear", "owl", "rabbit", "mouse"];

    /// <summary>
    /// Paint registers pictures under the first three, and V3, V5 and V8 look them up, so both
    /// sides take the constant. The key has hyphens, but the word in the questions is "out of
    /// breath", with spaces.
    /// </summary>
    const string Skip = "skip", Sweat = "sweat", OutOfBreath = "out-of-breath", Doctor = "👩🏻‍⚕️";

    /// <summary>
    /// The runtime runs this once, before other code in the module is used, so the names exist by
    /// the time a scene mentions them. The method has to stay static, without parameters and
    /// returning void, or the attribute won't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The radius is half the width of 470, so the ends are half circles, and with a clear fill
        // just the border is left: a loop of rope round the rabbit.
        Sprite.Paint(Skip, () =>
        [
            Group("rope", 0, 0, 470, 580, new Shape { Color = Color.Clear, Radius = 235, Border = 18, BorderColor = Color.Blue }),
            Pic(Doing("rabbit", Pose.Jump), 0, 20, 470),
        ]);
        Sprite.Paint(Sweat, () =>
        [
            Pic("🐻", 0, -40, 520),
            Pic("💧", -130, 130, 130),
            Pic("💧", 20, 190, 120),
            Pic("💧", 160, 110, 140),
            Pic("💧", -230, -80, 130),
            Pic("💧", 250, -120, 110),
        ]);
        Sprite.Paint(OutOfBreath, 512, canvas =>
        {
            // Skia's y grows downwards, unlike that of the nodes. The fox fills x 90 to 510 and
            // the puff x 0 to 150, so they overlap by 60, and the puff, painted second, lies on
            // top.
            Actor.Paint(canvas, SKRect.Create(90, 0, 420, 510), "fox", Pose.Knees, feeling: Feeling.Tired);
            ((Sprite)"💨").Paint(canvas, SKRect.Create(0, 130, 150, 150));
        });
    }

    // A heart that beats over whoever has it.
    static Node Heart(float x, float y, float size, float beat) => Enumerable.Range(0, 4).Aggregate(Pic("❤️", x, y, size),
        (heart, i) => heart.Grows(1.25f, .2f + i * beat, beat * .3f).Grows(1, .2f + (i + .4f) * beat, beat * .4f));

    /// <summary>
    /// A heart's last argument is the time between two beats, so it falls as the counts rise: 1.2
    /// for Bear's 45, .8 for Mei's 88, .22 for Mouse's 600. It isn't to scale; just the order
    /// holds. With .8, Heart swells at .2 for .24, shrinks at .52 for .32 and swells again at 1,
    /// four times in all. When Mouse is tossed, each move starts after the one before has ended.
    /// </summary>
    public Node V1() => Story(
        ([("zarir proud", "My stopwatch is ready! Who has the fastest heart?")],
            Page(Place.Park,
                Friend("zarir", -420, Pose.Hold, 1.3f, holds: "⏱️"),
                Friend("rabbit", 40, Pose.Jump, 1.1f),
                Friend("fox", 360, Pose.Cheer, 1.1f),
                Friend("mouse", 660, Pose.Stand, 1.1f))),
        ([("rabbit happy", "If you skip, your heart beats faster. I'll win!")],
            Page(Place.Park,
                Group("rope", -100, -70, 560, 760,
                    new Shape { Color = Color.Clear, Radius = 270, Border = 16, BorderColor = Color.Blue, Touchable = false }),
                Friend("rabbit", -100, Pose.Jump, 1.35f),
                Heart(360, 130, 230, .5f))),
        ([("owl", "Put two fingers on your wrist. That's your pulse.")],
            Page(Place.Park, Friend("owl", -420, Pose.Point, 1.35f), Panel("close", 260, 50, 640, 560, "#FFFDF5", Pic("pulse", 0, 0, 500)))),
        ([("zarir", "Ready, steady, count!")],
            Page(Place.Park,
                Friend("zarir", -600, Pose.Hold, 1.2f, holds: "⏱️"),
                Friend("bear", -180, Pose.Mouth, 1.05f).Feels(Feeling.Content),
                Friend("mei", 180, Pose.Mouth, 1.15f).Feels(Feeling.Content),
                Friend("fox", 480, Pose.Mouth, 1.1f),
                Friend("rabbit", 770, Pose.Mouth, 1.05f))),
        ([("bear tired", "Forty-five. And I nearly fell asleep.")],
            Page(Place.Park, Friend("bear", -240, Pose.SitOnTheGround, 1.4f), Says("45", 380, 190, 320), Heart(380, -90, 230, 1.2f))),
        ([("mei happy", "Eighty-eight!")],
            Page(Place.Park, Friend("mei", -240, Pose.Cheer, 1.4f), Says("88", 380, 190, 320), Heart(380, -90, 230, .8f))),
        ([("fox tired", "A hundred and fifty! I ran round the tree first.")],
            Page(Place.Park,
                Pic("🌳", -560, 60, 800),
                Friend("fox", 40, Pose.Knees, 1.4f),
                Pic("💨", -160, -120, 170),
                Says("150", 560, 190, 360),
                Heart(560, -90, 230, .5f))),
        ([("rabbit proud", "Two hundred beats! Who can do more?")],
            Page(Place.Park, Friend("rabbit", -240, Pose.Cheer, 1.45f), Says("200", 380, 190, 360), Heart(380, -90, 230, .4f))),
        ([("owl", "Mouse, how many beats did you count?")],
            Page(Place.Park, Friend("owl", -300, Pose.Bow, 1.35f), Friend("mouse", 300, Pose.Mouth, 1.35f))),
        ([("mouse shy", "… five hundred and ninety-nine, six hundred.")],
            Page(Place.Park, Friend("mouse", -240, Pose.Mouth, 2), Says("600", 420, 220, 380), Heart(420, -80, 250, .22f))),
        ([("zarir surprised", "The smallest has the fastest heart!")],
            Page(Place.Park,
                Friend("zarir", -260, Pose.Head, 1.4f),
                Pic("⏱️", -20, 40, 200).Moves(-20, -290, .4f, .5f).Turns(120, .4f, .5f),
                Friend("mouse", 420, Pose.Bow, 1.4f))),
        ([("mouse laughs", "Put me down! Now it's seven hundred!")],
            Page(Place.Park,
                Friend("rabbit", -480, Pose.Cheer, 1.1f),
                Friend("mouse", 30, Pose.Cheer, 1.2f, -120)
                    .Moves(30, 140, .2f, .5f).Moves(30, -120, .8f, .4f).Moves(30, 150, 1.4f, .5f).Moves(30, -120, 2, .4f),
                Friend("bear", -160, Pose.Cheer, 1),
                Friend("fox", 230, Pose.Cheer, 1.05f),
                Friend("zarir", 560, Pose.Clap, 1.1f))));

    public Node V2()
    {
        var part = new C11_L17_V2();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl",
                "The elephant's heart beats thirty times a minute.",
                Page(Place.Zoo, Pic("🐘", 80, -80, 760), Friend("owl", 60, Pose.Cheer, .7f, 138), Heart(-80, -80, 190, 1.6f))),
            ("owl happy",
                "A cat's heart beats five times as fast.",
                Page(Place.Zoo, Friend("owl", -330, Pose.Kneel, 1.35f), Pic("sleeping-cat", 280, -160, 480), Heart(300, -150, 120, .35f))),
            ("owl surprised",
                "A thousand beats! That's no heart, that's an engine.",
                Page(Place.Zoo, Friend("owl", -330, Pose.Listen, 1.35f), Pic("🐦", 200, 20, 240), Heart(430, 110, 130, .16f))),
            ("owl",
                "And the blue whale? Boom … have some tea … boom.",
                Page(Place.Sea, Pic("🐋", 330, -150, 900), Friend("owl", -480, Pose.Drink, 1.2f, -250, "tea"), Heart(330, -160, 220, 2))),
        ];
        // The lines given here and the pages given to Scene both come from told, so their numbers
        // agree. NextQuestion counts on that when it reckons the first question from
        // contentList.Length.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The answers rest on what was told: thirty for the elephant and five times that for the
        // cat, so 30 × 5 = 150. The last question shows the elephant's heart with the same 1.6
        // between beats as its page above; change the two together.
        var asked = part.Asks(
            new("It's grey, and its heart beats thirty times.",
                "elephant",
                Pic("🐘", 0, 0, 420),
                "",
                ("whale", "It's grey-blue, but its heart is slower.")),
            new("Who is so small and needs a thousand beats a minute?", "bird", Pic("🐦", 0, 0, 400)),
            new("You can drink tea between two beats. Whose heart is it?", "whale", Pic("🐋", 0, 0, 430)),
            new("Thirty times five! How often does the cat's heart beat?",
                "150",
                AsOne(Pic("sleeping-cat", -260, 0, 380), Text("30 × 5", 150, 260, 0, 600, weight: 800))),
            new("Here's the elephant's pulse. Write the number!", "30", AsOne(Pic("🐘", -200, 0, 400), Heart(230, 0, 230, 1.6f))));
        part.inputpane = part.Pane();
        // Children 0 to 3 are the told pages, 4 is an empty gap and 5 to 9 are the questions.
        // NextQuestion starts at contentList.Length + 1, which is 5 with four lines, and steps on
        // by one, so a child added before the questions would shift them. The input pane comes
        // last, where it moves no index, and has to be set before this list is built.
        return On(Place.Zoo, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("gap", 0, 0, 0, 0)),
            .. asked.Select(a => Later(Group("question", 0, 0, World.Width, World.Height, Host(), a))),
            part.inputpane,
        ]));
    }

    /// <summary>
    /// Each answer has to be spelled like a word in the list of four, and each of the four is the
    /// answer once. Bear's drops fall to y -320, the second starting at .9 while the first is on
    /// its way until 1.7.
    /// </summary>
    public Node V3() => LookFirst.ThenTap(Place.Playground, Staging.WashingLine,
        [
            ("fox tired",
                "I ran up the hill. I'm … out … of … breath.",
                Page(Place.Hills, Friend("fox", -100, Pose.SitOnTheGround, 1.45f), Pic("💨", -420, 0, 200), Pic("💦", 190, 230, 190))),
            ("bear tired", "I sweat when I climb. The water cools me.",
                Page(Place.Playground,
                    Friend("bear", -120, Pose.Climb, 1.15f),
                    Pic("💧", -260, 230, 90).Moves(-260, -320, .3f, 1.4f),
                    Pic("💧", 60, 240, 90).Moves(60, -320, .9f, 1.4f))),
            ("rabbit happy", "I can skip two hundred times. Turn round, please!",
                Page(Place.Playground,
                    Group("rope", -60, -70, 560, 760,
                        new Shape { Color = Color.Clear, Radius = 270, Border = 16, BorderColor = Color.Red, Touchable = false }),
                    Friend("rabbit", -60, Pose.Jump, 1.35f),
                    Friend("mouse", 560, Pose.Clap, 1.3f))),
            ("panda",
                "My watch sits on my wrist, and it's always late.",
                Page(Place.Playground, Friend("panda", -300, Pose.Mouth, 1.35f), Panel("close", 330, 50, 520, 520, "#FFFDF5", Pic("⌚", 0, 0, 400)))),
        ],
        [("out of breath", OutOfBreath), ("sweat", Sweat), ("skip", Skip), ("wrist", "wrist")],
        ("Who can't … say … a … whole … sentence?", "out of breath", "You're out of breath. Sit down!"),
        ("Bear isn't in the rain, but he's wet. What does he do?", "sweat", "His sweat is his own little shower."),
        ("The rope goes round and round. What does Rabbit do?", "skip", "A hundred and one, a hundred and two …"),
        ("It's between Panda's hand and his arm.", "wrist", "Yes, and there you feel the pulse, too."));

    /// <summary>
    /// Staging is plain text: who speaks, with mood and pose, then the line, then what else
    /// changes. A place is given when somebody first appears, as with the fox at 210, and later
    /// lines leave it out. The compiler can't check these strings, so a misspelt name or mood gets
    /// past it.
    /// </summary>
    public Node V4() => Dialogue(
        ($"{Doctor} think at -190", "Hm. How many beats did I count? None!", "fox at 210"),
        ("fox scared", "None? Have I got no pulse? Am I a stone?", "🪨 at -600 -230"),
        ($"{Doctor} surprised listen", "There's a noise. Crack, crack, crack!", "fox shy, 🪨 goes"),
        ("fox shy crisps", "Oh, those are my potato chips."),
        ($"{Doctor} happy listen", "And now? Boom, boom, boom. Very good!", "❤️ at -600 60, fox happy crisps"),
        ("fox happy crisps", "One for your heart, Doctor!", $"{Doctor} happy eat, ❤️ size 1.2"));

    /// <summary>
    /// V5 names all of these, and V9 takes its pool of words from them, so an answer in V9 has to
    /// be one of these texts. The second value is the picture: an emoji, a sprite's name or a key
    /// that Paint registers.
    /// </summary>
    static readonly Word[] words =
    [
        new("pulse", "pulse", "My pulse says hello.", ""),
        new("beat", "💓", "Hearts beat at night, too.", ""),
        new("wrist", "wrist", "Mum wears a bracelet on her wrist.", ""),
        new("stopwatch", "⏱️", "Who sat on my stopwatch?", ""),
        new("skip", Skip, "We skip all the way to school.", ""),
        new("sweat", Sweat, "Dogs don't sweat like us.", ""),
        new("out of breath", OutOfBreath, "Snail is never out of breath.", ""),
    ];

    public Node V5() => NameThem(words, tells: true);

    /// <summary>
    /// The heart keeps pace with the verse: 1.2 between beats in bed, .7 on getting up, .4 on the
    /// run and .6 at the party. Change a verse and its pace together.
    /// </summary>
    public Node V6() => Song("bear",
        ("Boom, boom, boom, my heart is slow,",
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("bear", 0, Pose.SleepInBed, 1.3f), Heart(480, 130, 210, 1.2f))),
        ("I'm in bed, as you may know.",
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("bear", -240, Pose.SleepInBed, 1.2f), Friend("mouse", 460, Pose.Mouth, 1.3f))),
        ("Boom-boom, boom-boom, up I get,", Page(Place.Bedroom, Friend("bear", 0, Pose.WakeUp, 1.15f), Heart(440, 130, 220, .7f))),
        ("I can't find my trousers yet!",
            Page(Place.Bedroom,
                Friend("bear", -260, Pose.Head, 1.15f).Dressed(trousers: "#FFB8D2"),
                Pic("lamp", 460, -70, 460),
                Pic("👖", 460, 140, 260))),
        ("Boom-boom-boom, I run, I run,", Page(Place.Street, Friend("bear", 400, Pose.Run, 1.3f).Walks(-100, .2f), Heart(640, 220, 210, .4f))),
        ("there's the school bus in the sun!",
            Page(Place.Street, Pic("🚌", -380, -110, 720), Friend("bear", 420, Pose.Run, 1.25f), Pic("☀️", 640, 340, 200))),
        ("Boom. Sit down and rest your feet.",
            Page(Place.Bus, Friend("bear", -160, Pose.Sit, 1.1f, -270), Friend("fox", 360, Pose.Sit, 1.1f, -270))),
        ("Can you feel your own heart beat?",
            Page(Place.Party,
                Friend("bear", -420, Pose.Drum, 1.25f),
                Heart(60, 160, 330, .6f),
                Friend("fox", 330, Pose.Dance, 1.15f),
                Friend("mouse", 680, Pose.Dance, 1.2f))));

    /// <summary>
    /// The child counts once at rest and once after skipping. Sections 3 and 5 hold a Start button;
    /// Minute turns the hand once round and then goes on by itself to 4 or 6, the two that
    /// C11_L17_V7 lists in typing. Those numbers are positions in told, so a line added or moved
    /// here means changing typing as well. A count from 60 to 140, both included, gets the first
    /// reply, and any other whole number the second.
    /// </summary>
    public Node V7()
    {
        const string right = "Thank you! Your heart is doing a wonderful job.", wrong = "Counting is hard. Rest a little, and try once more!";
        var part = new C11_L17_V7
        {
            rightDesc = right,
            rightclip = Spoken(right),
            wrongDesc = wrong,
            wrongclip = Spoken(wrong),
            clock_clip = "fx:ticking",
        };
        (string Who, string Line, Node[] Seen)[] told =
        [
            ("owl", "Now it's your turn. Sit down and be very quiet.", [Friend("owl", -620, Pose.Sit, 1.2f, -270)]),
            ("owl",
                "Put two fingers on your wrist, just below your thumb.",
                [Friend("owl", -700, Pose.Point, 1.1f), Panel("close", -300, 60, 470, 470, "#FFFDF5", Pic("pulse", 0, 0, 390))]),
            ("owl",
                "Can you feel it? Tap … tap … tap …",
                [
                    Friend("owl", -700, Pose.Mouth, 1.1f),
                    Panel("close", -300, 60, 470, 470, "#FFFDF5", Pic("pulse", 0, 0, 390)),
                    Heart(-120, 250, 150, .8f),
                ]),
            ("owl", "Press it, and count the beats till it stops!", [Friend("owl", -560, Pose.Point, 1.2f), Start()]),
            ("owl", "How many beats did you count? Type the number.", [Friend("owl", -640, Pose.Write, 1.1f)]),
            ("rabbit happy", "Now skip or jump, and then press the clock again!",
                [
                    Group("rope", -500, -90, 470, 640,
                        new Shape { Color = Color.Clear, Radius = 230, Border = 14, BorderColor = Color.Red, Touchable = false }),
                    Friend("rabbit", -500, Pose.Jump, 1.15f),
                    Start(),
                ]),
            ("owl", "And how many beats were there this time?", [Friend("owl", -640, Pose.Think, 1.1f)]),
            ("owl happy",
                "Your heart beats faster, because your muscles are hungry.",
                [Friend("owl", -640, Pose.Cheer, 1.15f), Pic("💪🏻", -250, 40, 300), Heart(-250, -190, 170, .4f)]),
        ];
        part.contentList = [.. told.Select(t => t.Line)];
        // Clips follow the order of contentList, since PlayContent takes both by the same index,
        // and Lacks reports a list that doesn't suit the lines.
        part.clipList = [.. told.Select(t => Spoken(t.Line, t.Who))];
        // Its hand points up when it is turned by as much as the clock begins with.
        part.clock_second = Group("hand", 0, 0, 0, 0, AsOne(Flat("second", 0, 65, 18, 200, Color.Red, 9)).Turned(-13));
        // Has to equal Upright in C11_L17_V7, where Minute sets the hand before it runs. From 13
        // it turns to -77, -167, -257 and -347, each in 15 seconds, and so ends a full circle on,
        // pointing up again.
        part.clock_second.Angle = 13;
        var line = TypingLine(out var field, -210, -250, 400, 3);
        field.DigitsOnly = true;
        // onClickSubmit reads pulse_value and not the field, so without this a typed number would
        // never reach it. If nothing has been typed, parsing fails there and nothing happens.
        field.Changed.Add(part.onChangeTextValue);
        var send = RoundButton("send", "check", 90, -250, 150, Color.Green).Calls(part.onClickSubmit);
        field.Submitted.Add(part.onClickSubmit, send);
        // One pane serves both counts: Turn makes it active in sections 4 and 6 and inactive in
        // the others.
        part.input_pane = Later(Group("number", 0, 0, World.Width, World.Height, line, send));
        // The told sections come first because the part finds section n as child n. The clock and
        // the pane stand at 8 and 9, past the last line, so turning a section leaves the clock in
        // view. On its face each step is 30 degrees clockwise from the top, with the sine for x
        // and the cosine for y: i = 3 puts 15 at x 205, y 0.
        return On(Place.LivingRoom, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? Whole(t.Seen) : Later(Whole(t.Seen))),
            Group("clock", 420, 100, 560, 560,
            [
                Pill("rim", 0, 0, 580, 580, "#F2C14E"),
                Pill("face", 0, 0, 520, 520, "#FFFDF5"),
                .. Enumerable.Range(0, 12).Select(i => i * MathF.PI / 6).Select((turn, i) => i % 3 == 0
                    ? Text($"{(i == 0 ? 60 : i * 5)}", 64, 205 * MathF.Sin(turn), 205 * MathF.Cos(turn), 110, weight: 800)
                    : Pill("mark", 215 * MathF.Sin(turn), 215 * MathF.Cos(turn), 18, 18, "#9FB2CC")),
                part.clock_second,
                Pill("middle", 0, 0, 50, 50, Color.Red),
            ]),
            part.input_pane,
        ]));

        // Binds a section's nodes into one, so that it counts as a single child however many
        // figures it has.
        static Node Whole(Node[] seen) => new Node("section") { With = { seen } }.Fill();

        // Makes a new button at each call, one for each section that needs it. Its top edge, -258
        // + 65 = -193, lies just under the clock's rim, which ends at 100 - 290 = -190. A press
        // while the minute runs does nothing, as onClickStart checks isClickClock.
        Node Start() => TextButton("start", "Start", 420, -258, 330, 130, Color.Green, part.onClickStart);
    }

    public Node V8() => Asking.InLights(new(Place.Playground), Friend("rabbit", -770, Pose.Point, .9f),
        [("stopwatch", "⏱️"), ("pulse", "pulse"), ("beat", "💓"), ("skip", Skip), ("out of breath", OutOfBreath)],
        ("It has one hand, and it knows who's the fastest.", "stopwatch", "Click! The stopwatch says nine seconds."),
        ("Two fingers feel it: tap, tap, tap.", "pulse", "Hello in there!"),
        ("A drum does it, and your heart does it, too.", "beat", "Boom, boom!"),
        ("\"One more time!\" says Rabbit, and the rope flies.", "skip", "Mind your ears!"),
        ("Fox wants to speak, but only air comes out.", "out of breath", "He's out of breath. Give him a minute."));

    /// <summary>
    /// Ten clues go over seven words: skip, sweat and stopwatch come up twice, with a different
    /// clue each time.
    /// </summary>
    public Node V9() => ClosingWords(Staging.WashingLine, Grows.Cake,
        [.. words.Select(w => (w.Text, w.Picture))],
        ("Put two fingers on it. A bracelet sits there, too.", "wrist"),
        ("Zarir presses it, and the race begins.", "stopwatch"),
        ("Rabbit needs a rope for it.", "skip"),
        ("I … must … sit … down. What am I?", "out of breath"),
        ("It's salty, and it runs down Bear's nose.", "sweat"),
        ("The doctor counts it on your arm.", "pulse"),
        ("Mouse counted six hundred. One of them is a …", "beat"),
        ("What can you do with a rope, but not in bed?", "skip"),
        ("Your T-shirt is wet after football. Why? You …", "sweat"),
        ("It can stop, but time goes on.", "stopwatch"))
        .Ends("mouse", "First prize! My heart says thank you, very fast!");
}
