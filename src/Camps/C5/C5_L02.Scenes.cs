/*
 * Puts together the lesson about half hours, noon and midnight, from its cover and words to the
 * scenes of its parts. Each V method gathers its texts, pictures and answers in local arrays and
 * hands them to a part object or to a shared builder such as Story, Dialogue or LookFirst. The
 * parts compare answers as text or numbers, so what a method writes into Ask has to fit what its
 * part reads: hour and minute in V2, a picture's name in V3, an hour from 0 to 23 in V7 and an
 * index in V8.
 */
namespace Kestova.Camps;

/// <summary>Zarir has no clock. He comes with his football at midnight, and says good night at noon.</summary>
public sealed class C5_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Too early, Zarir!", "🌅");

    public override Place[] Places => [Place.Street, Place.Bedroom, Place.Hills, Place.Night, Place.Farm, Place.Classroom, Place.Street, Place.Meadow];

    public override string[] Hosts => ["pip", "owl", "mei", "owl"];

    /// <summary>
    /// Each entry has the word, its picture, a sentence that uses it and a question that it
    /// answers. V5 and V6 both read this array, so a change here reaches both parts.
    /// </summary>
    static readonly Word[] words =
    [
        new("half past", "🕢", "It's half past seven.", "The long hand is on the six. What time is it?"),
        new("noon", "🌞", "At noon the sun is high.", "The sun is high. What time is it?"),
        new("midnight", "🌚", "At midnight it is dark.", "It's dark, and everybody is asleep. What time is it?"),
        new("early", "🐓", "The rooster gets up early.", "When does the rooster get up?"),
        new("late", "🦉", "The owl goes to bed late.", "When does the owl go to bed?"),
    ];

    /// <summary>
    /// Each entry is one page with two lines spoken over it. What belongs to the second line comes
    /// in late: Pip at 3 on the first page, the clock with half past three at 2.2 on the second.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "Knock, knock! Pip, let's play football!"), ("pip", "Zarir? It's midnight! I'm asleep.")],
            Page(new Backdrop(Place.Street, Mood.Night), Clock(12, 0, 0, 330, 250), Friend("zarir", -900, holds: "⚽").Walks(-330), Big("🚪", 330, -90, 500), Friend("pip", 640, Pose.Think).Comes(3))),
        ([("zarir", "When can I come?"), ("pip", "At half past three. Not at midnight!")],
            Page(new Backdrop(Place.Street, Mood.Night), Friend("zarir", -430, Pose.Think), Friend("pip", 480, Pose.Point), Clock(3, 30, 0, 230, 420).Comes(2.2f))),
        ([("zarir", "Good night, Pip!"), ("pip", "Good night? Zarir, it's noon!")],
            Page(Place.Street, Friend("zarir", -1100, holds: "🧸").Walks(-380), Big("🌞", 0, 320, 300), Friend("pip", 480, Pose.Cheer))),
        ([("pip", "Do you have a clock?"), ("zarir", "No, I don't. What is a clock?")],
            Page(Place.Street, Friend("pip", -430, Pose.Point), Friend("zarir", 430, Pose.Think), Big("❓", 430, 320, 190).Comes(3))),
        ([("pip", "Here you are. This is a clock."), ("zarir", "Thank you! Now I'm never late.")],
            Page(Place.Street, Friend("pip", -520, holds: "⏰").Walks(-170, .4f), Friend("zarir", 330, Pose.Cheer).Gets("⏰", 2.6f))),
        ([("fox", "It's half past three. Where is Zarir?"), ("pip", "Shh! He's asleep. He is too early for tomorrow!")],
            Page(Place.Playground, Friend("fox", -620, holds: "⚽"), Friend("pip", -200, Pose.Think), Friend("zarir", 430, Pose.Sleep), Big("💤", 270, 70, 190).Comes(2), Big("⏰", 840, -260, 170))));

    /// <summary>
    /// The hour and minute are the numbers behind the words in Time. The clock is drawn and the
    /// answer is checked by the numbers, while the spoken lines use the words, so both have to be
    /// changed together.
    /// </summary>
    public Node V2()
    {
        (string Time, int Hour, int Minute, string Does, string Who, Sprite Thing)[] times =
        [
            ("half past six", 6, 30, "Rabbit gets up.", "rabbit", "⏰"), ("half past seven", 7, 30, "Pip eats her breakfast.", "pip", "🥣"),
            ("half past ten", 10, 30, "Bear is hungry again.", "bear", "🍯"), ("half past two", 2, 30, "Mouse plays the drum.", "mouse", "🥁"),
        ];
        // Pages and lines are matched by position, because C5_L02_V2 shows the page whose index is
        // questionNum. Both lists therefore begin with one extra entry, six o'clock, to set the
        // full hour against the half. The quiz lists have no such entry: page 1 and question 0 are
        // both half past six.
        return Clocks.LookThenSet(new C5_L02_V2(), Place.Bedroom,
            [Page(Place.Bedroom, Friend("owl", -560, Pose.Point), Clock(6, 0, 300, 70, 640)), .. times.Select(t => Page(Place.Bedroom, Friend(t.Who, -560, Pose.Cheer), Big(t.Thing, -230, -210, 240), Clock(t.Hour, t.Minute, 390, 70, 640).Slice(0, 30).Add(new Springy()).Node))],
            ["It's six o'clock. The long hand is on the twelve.", .. times.Select(t => $"It's {t.Time}. {t.Does}")],
            [.. times.Select(t => Later(Group(t.Who, -620, 0, 0, 0, Friend(t.Who, 0, size: 1.15f, holds: t.Thing))))],
            [.. new[] { 0, 1, 2, 3 }.Select(i => Ask($"It's {times[i].Time}.", $"{times[i].Hour},{times[i].Minute}", $"Not quite. Set it to {times[i].Time}.").Reply($"Yes! It's {times[i].Time}. {times[i].Does}"))]);
    }

    /// <summary>
    /// Name does two jobs, as the name of the picture to tap and as the answer in the questions
    /// below. It has to be spelled alike in both, down to "in the" and "at".
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture, string Line, Node Page)[] times =
        [
            ("in the morning", "🌅", "In the morning the sun comes up.", Page(new Backdrop(Place.Hills, Mood.Evening), Big("🐓", -330, -140, 380), Big("🌅", 360, 60, 470))),
            ("at noon", "🌞", "At noon the sun is high, and we eat our lunch.", Page(Place.Hills, Friend("fox", -430, holds: "🍜"), Big("🌞", 330, 190, 430))),
            ("in the evening", "🌇", "In the evening the sun goes down.", Page(new Backdrop(Place.Street, Mood.Evening), Friend("mei", -430, Pose.Wave), Big("🌇", 330, 40, 470))),
            ("at midnight", "🌚", "At midnight it's dark. Only Owl is awake.", Page(new Backdrop(Place.Hills, Mood.Night), Friend("owl", -430, Pose.Cheer), Big("🌚", 330, 160, 430))),
        ];
        // Five questions go to four pictures, and "at midnight" is the answer twice, the second
        // time without being named in the question.
        return LookFirst.ThenTap(new C5_L02_V3 { needRepeatQuizQuestion = true }.Then("Now it's your turn!"), Place.Hills, [.. times.Select(t => ("mei", t.Line, t.Page))], [.. times.Select(t => (t.Name, t.Picture))],
            Ask("Tap the picture: in the evening.", "in the evening").Reply("Yes! Good evening!"),
            Ask("Tap the picture: at midnight.", "at midnight").Reply("Shh! Everybody is asleep."),
            Ask("Tap the picture: at noon.", "at noon").Reply("Yes! It's time for lunch."),
            Ask("And now: in the morning.", "in the morning").Reply("Good morning!"),
            Ask("Zarir comes with his football, and it's dark. When is it?", "at midnight").Reply("That's too early, Zarir!"));
    }

    public Node V4() => Dialogue(
        ("zarir", "Hello, Owl! Is it early or late?", "🤔"),
        ("owl", "It's midnight. For Pip it's too late.", "🌚"),
        ("zarir", "And for you?", "🦉"),
        ("owl", "For me it's early. I have my breakfast now.", "🥣"),
        ("zarir", "Breakfast at midnight? I like that!", "😋"),
        ("owl", "Then sit down. And what do you eat at noon?", "🌞"),
        ("zarir", "My breakfast, too!", "🥞"));

    public Node V5() => TellAndAsk(words);

    public Node V6() => ReadTheCard(words);

    /// <summary>
    /// The answers are hours of a 24-hour day, as C5_L02_V7 takes the answer from the selected
    /// hour, which runs from 0 to 23. Football at three in the afternoon is therefore 15. One hour
    /// either way is accepted and the minutes don't count: 14:45 gives 14 - 15 = -1 and is right,
    /// while 17:00 gives 2 and is too late.
    /// </summary>
    public Node V7()
    {
        // With no words there is no bubble, and null takes its place in the group. The three
        // Zarirs stand on the same spot, and the part shows one at a time.
        static Node Zarir(string says, Pose pose) => Group("zarir", 0, 0, 0, 0, Friend("zarir", -620, pose, 1.15f), says == "" ? null : Says(says, -250, 370, 420));
        var part = new C5_L02_V7
        {
            zarirNormal = Zarir("", Pose.Think), zarirRight = Later(Zarir("Oh, I see.", Pose.Cheer)), zarirNoWay = Later(Zarir("No!", Pose.Ears)),
            clipRight = Spoken("Oh, I see.", "zarir"), clipNoWay = Spoken("No way!", "zarir"), clipEarly = Spoken("That's too early!", "zarir"), clipLate = Spoken("That's too late!", "zarir"),
            problems = [.. new[] { ("breakfast at seven in the morning.", 7), ("school at nine in the morning.", 9), ("lunch at noon.", 12), ("football at three in the afternoon.", 15) }.Select(q => Ask($"Set the clock: {q.Item1}", $"{q.Item2}"))],
        };
        Node Number(string text, float x, float width) => Text(text, 170, x, 0, width, 220, "#7FE3F0", weight: 800);
        // The nodes go into the panel further down, and the part keeps only their labels, which it
        // writes anew at each step. 15:00 is shown as 3, 00 and pm, midnight as 00, 00 and am, and
        // noon as 12, 00 and pm.
        var (hour, minute, noon) = (Number("00", -215, 240), Number("00", 65, 240), Text("am", 90, 270, -20, 160, 130, "#FFE08A", weight: 800));
        (part.textHour, part.textMinute, part.textNoon) = (hour.Get<Label>(), minute.Get<Label>(), noon.Get<Label>());
        // Starts at 0:00 like the numbers, because the part sets itself back to that time before
        // each question.
        part.hands = Clock(0, 0, 150, -110, 400);
        // A tap adds a quarter of an hour. The part also keeps the button itself, since it watches
        // for a finger resting on it: after half a second the time runs on by a step every tenth
        // of a second, so an hour passes in about .4 seconds.
        part.timerButton = RoundButton("later", "next", 650, -110, 270, Color.Orange, part.ClickTimer);
        return On(Place.Street, Scene(part, part.zarirNormal, part.zarirRight, part.zarirNoWay, part.hands,
            Panel("digital clock", 400, 270, 820, 290, Color.White, Group("screen", 0, 0, 760, 230, new Shape { Color = Color.Ink, Radius = 36, Touchable = false }), hour, minute, noon, Text(":", 150, -75, 10, 60, 200, "#7FE3F0", weight: 800)),
            part.timerButton));
    }

    public Node V8()
    {
        (string Name, Node Picture)[] things =
        [
            ("7:30", Clock(7, 30, size: 290)), ("noon", Pic("🌞", 0, 0, 270)), ("10:30", Clock(10, 30, size: 290)), ("owl", Pic("🦉", 0, 0, 270)),
            ("midnight", Pic("🌚", 0, 0, 270)), ("3:30", Clock(3, 30, size: 290)), ("rooster", Pic("🐓", 0, 0, 270)), ("8:00", Clock(8, 0, size: 290)),
        ];
        // Turns a name into the index that ClickItem gets from the tile, so "rooster" becomes 6.
        // An unknown name gives -1, which no tile can match, and its question could not be
        // answered. Names in the problems must equal those in things.
        int Of(string name) => Array.FindIndex(things, t => t.Name == name);
        // There is one sign for all the tiles. The part moves it onto the tile that was tapped
        // wrongly.
        var part = new C5_L02_V8 { wrongSign = WrongSign(150) };
        // Two rows of four: the columns lie at -660, -220, 220 and 660, and index 4 begins the
        // lower row. Each tile passes its own index to ClickItem, so the order of things decides
        // both place and answer. Each carries its own mark, because the part shows the child
        // called "right" on the tapped tile and hides them all at the next question.
        part.itemsList = [.. things.Select((t, i) => Panel(t.Name, -660 + i % 4 * 440, i < 4 ? 210 : -170, 400, 350, Color.White, t.Picture, RightMark(400, 350)).Calls(part.ClickItem, i))];
        part.problems = [.. new[]
        {
            ("It's half past seven. Tap the clock.", "7:30"), ("It's noon. The sun is high.", "noon"), ("Who gets up early?", "rooster"), ("It's half past three.", "3:30"), ("It's midnight, and it's dark.", "midnight"),
            ("Who goes to bed late?", "owl"), ("It's half past ten.", "10:30"), ("It's eight o'clock. School begins.", "8:00"), ("The sun is high, but Zarir says good night. When is it?", "noon"), ("The football game is at half past three. Tap the clock.", "3:30"),
        }.Select(q => Ask(q.Item1, $"{Of(q.Item2)}"))];
        return On(Place.Meadow, WithCounter(Scene(part, [.. part.itemsList, part.wrongSign]), part));
    }
}
