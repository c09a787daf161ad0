/*
 * Lays out a lesson about a crying baby as data: a cover, places, hosts and eight activities, V1
 * to V8. V1 tells the story, V2 shows the things, V3 asks what the baby needs, and the rest
 * practise the vocabulary. V5, V6 and V7 draw on the shared words array, while V2, V3 and V8 carry
 * their own lists, so a renamed thing must be changed there as well. Names hold it together: a
 * question finds its card by name, and the baby's emoji is both her picture and her name as a
 * speaker.
 */
namespace Kestova.Camps;

/// <summary>The baby cries, and the whole family does what it can. But it's Fox who makes her laugh.</summary>
public sealed class C5_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A baby sister", "👶🏻");

    /// <summary>
    /// Entries run in the order of V1 to V8, as in Hosts. V3 and V5 also pass their place
    /// themselves, equal to the third and fifth entry, so change both together.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.LivingRoom, Place.Bedroom, Place.Park, Place.LivingRoom, Place.Paper, Place.Garden, Place.LivingRoom];

    public override string[] Hosts => ["mei", "grandma", "mum", "bear", "dad", "fox", "grandma", "mei"];

    const string baby = "👶🏻";

    /// <summary>
    /// Word, picture, sentence, and a question the word answers. The pictures "rattle" and "pram"
    /// are sprite names painted by BabyThings.
    /// </summary>
    static readonly Word[] words =
    [
        new("baby bottle", "🍼", "The baby bottle is full of milk.", "What is full of milk?"),
        new("rattle", "rattle", "The baby shakes her rattle.", "What does the baby shake?"),
        new("pram", "pram", "We push the pram to the park.", "What do we push to the park?"),
        new("lullaby", "🎶", "Grandma sings a lullaby.", "What does Grandma sing?"),
    ];

    // She sits in her pram, and how she feels is to be seen from far away.
    static Node[] Pram(float x, Feeling feeling, float later = 0, Feeling then = Feeling.None)
    {
        // She stands before the pram in the array, so the pram covers her lower half, and 40 left
        // of its middle, clear of the hood.
        var sister = Friend(baby, x - 40, Pose.Cheer, 1.03f, -215).Feels(feeling);
        // A later of zero means her mood stays and then is ignored. Pram(280, Feeling.None, 4.4f,
        // Feeling.Cries) starts calm and cries from 4.4 on.
        return [later > 0 ? sister.Feels(then, later) : sister, Figure("pram", x, -135, 470)];
    }

    /// <summary>
    /// Pairs the lines of a scene with one page, so the timings on the page must follow the speech.
    /// Dad's bottle starts 165 right of him and covers the same 960 (-1085 to -125, as he goes from
    /// -1250 to -290), or it would leave his hand. With Fox the order is the joke: nose at 3.2,
    /// petals at 4.6, laughter at 4.8. Speaks comes last and gives the lines spoken by the baby
    /// constant their voice.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "This is my baby sister. She has tiny hands."), (baby, "Wah! Wah! Wah!")],
            Page(Place.Bedroom, [Friend("mei", -420, Pose.Point), .. Pram(280, Feeling.None, 4.4f, Feeling.Cries), Big("❤️", -80, 270, 130).Comes(1)])),
        ([("dad", "Are you hungry? Here is your baby bottle."), (baby, "Wah! Wah! Wah!")],
            Page(Place.Bedroom, [Friend("mei", -720, Pose.Ears), Friend("dad", -1250, Pose.Point).Walks(-290).Does(Pose.Think, 4), .. Pram(280, Feeling.Cries), Figure("🍼", -1085, 10, 170).Moves(-125, 10, 0, 960 / 420f).Moves(720, 320, 3.6f, .5f).Turns(400, 3.6f, .5f)])),
        ([("grandma", "She's tired. Let's sing a song for her."), ("grandma", "Sleep, baby, sleep! The moon is in the sky."), (baby, "Wah! Wah! Wah!")],
            Page(new Backdrop(Place.Bedroom, Mood.Evening), [Friend("mei", -720, Pose.Ears), Friend("grandma", -1250, Pose.Cheer).Walks(-290), .. Pram(280, Feeling.Cries), Big("🎶", -60, 300, 170).Comes(3).Moves(140, 350, 3.2f, 3), Big("🌙", 700, 330, 190).Comes(4)])),
        ([("mum", "Look, baby! Mum can dance with your rattle!"), (baby, "Wah! Wah! Wah!")],
            Page(Place.Bedroom, [Friend("mei", -720, Pose.Ears), Friend("mum", -290, Pose.Wave, holds: "rattle").Turns(12, .6f, .4f).Turns(-12, 1.1f, .4f).Turns(12, 1.6f, .4f).Turns(-12, 2.1f, .4f).Turns(0, 2.6f, .4f), .. Pram(280, Feeling.Cries)])),
        ([("fox", "Hello! Here are some flowers for the baby."), ("fox", "A … a … achoo!")],
            Page(Place.Bedroom,
            [
                Friend("mei", -720, Pose.Ears), Friend("fox", -1250, Pose.Hold, holds: "💐").Walks(-290).Does(Pose.Nose, 3.2f), .. Pram(280, Feeling.Cries, 4.8f, Feeling.Laughs),
                .. new[] { (420f, 330f), (60, 390), (700, 120), (-60, 230) }.Select((p, i) => Figure(i % 2 == 0 ? "🌸" : "🌼", -270, 0, 120).Comes(4.6f).Moves(p.Item1, p.Item2, 4.6f, .5f).Moves(p.Item1 + 40, -320, 5.2f, 2)),
            ])),
        ([("mei", "She's laughing! Again, Fox! Again!"), ("fox", "Achoo! Can I go home now, please?")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), [Friend("mei", -760, Pose.Cheer), .. Pram(70, Feeling.Laughs), Friend("fox", -410, Pose.Nose).Turns(-14, 2.6f, .15f).Turns(0, 2.8f, .3f), Big("💨", -210, 130, 200).Comes(2.7f).Moves(-60, 170, 2.8f, .5f).Leaves(3.5f), Friend("dad", 630, Pose.Sleep, .8f)])))
        .Speaks(baby, with: "mouse");

    public Node V2() => ShowRound("grandma",
        ("🍼", ["This is the baby bottle.", "She drinks her milk from it."]),
        ("rattle", ["This is her rattle.", "Shake it, and she laughs!"]),
        ("🛁", ["This is her little bath.", "She likes it. Splash!"]),
        ("pram", ["This is her pram.", "She sleeps in it when we go for a walk."]),
        ("🎶", ["And this is a lullaby.", "It's a song for tired babies. And for tired grandmas!"]));

    public Node V3()
    {
        (string Name, Sprite Picture, string Who, string Line, string For, string Needs, string Reply)[] things =
        [
            ("baby bottle", "🍼", "dad", "She's hungry. She needs her baby bottle.", "The baby bottle is for milk.", "She's hungry. What does she need?", "Mmm, milk! Now she's happy."),
            ("rattle", "rattle", "jun", "She wants to play. She needs her rattle.", "The rattle is for playing.", "She wants to play. What does she need?", "Listen! She can make music."),
            ("pram", "pram", "mum", "She wants to go to the park. She needs her pram.", "The pram is for a walk.", "She wants to go to the park. What does she need?", "Off we go to the park!"),
            ("lullaby", "🎶", "grandma", "She's tired. She needs a lullaby.", "The lullaby is for sleeping.", "She's tired. What does she need?", "Shh! Now she can sleep."),
            ("bath", "🛁", "mei", "There is cake in her hair. She needs a bath.", "The bath is for washing.", "There is cake on her nose! What does she need?", "Splash! Now she's clean."),
        ];
        // Quiz order as indexes into things: rattle, baby bottle, bath, pram, lullaby. The babies
        // and the questions both go through it and so stay in step; the cards keep the order of
        // things.
        int[] order = [1, 0, 4, 2, 3];
        var part = new C5_L16_V3 { needRepeatQuizQuestion = true, hasRightAfterRightAnswerInQuizItem = true }.Then("She's crying! What does she need?");
        // In card order, not quiz order, because ClickWrongItem looks up the tapped card: a wrong
        // tap on card 2 says "The pram is for a walk."
        part.clickWrongContents = [.. things.Select(t => t.For)];
        part.clickWrongClips = Spoken(part.clickWrongContents);
        // A right answer makes her laugh.
        part.quizItemsList = [.. order.Select(i => Later(Group($"baby {i}", 195, 0, 0, 0, Cot(Feeling.Cries), Later("right", Cot(Feeling.Laughs)))))];
        // Five cards, 275 apart, with the middle one under the baby at 195, so they run from -355
        // to 745. The panel's name is what Ask compares, so both take it from things.
        Node[] cards = [.. things.Select((t, i) => Panel(t.Name, 195 + (i - 2) * 275, -245, 245, 230, Color.White, RightMark(245, 230), Pic(t.Picture, 0, 0, 180), WrongSign(130)))];
        // First a page for each thing, where the card comes at 1.2 and the baby laughs at 2.6,
        // then the quiz with the same cards.
        return LookFirst.ThenTap(part, Place.Bedroom,
            [.. things.Select(t => (t.Who, t.Line, Page(Place.Bedroom, [Friend(t.Who, -1150, Pose.Point).Walks(-560), .. Pram(60, Feeling.Cries, 2.6f, Feeling.Laughs), Panel("card", 650, 180, 400, 400, Color.White, new Springy(), Pic(t.Picture, 0, 0, 320)).Comes(1.2f)])))],
            [Host()], cards, [.. order.Select(i => Ask(things[i].Needs, things[i].Name).Reply(things[i].Reply))]);

        static Node Cot(Feeling feeling) => Group("cot", 0, 0, 0, 0, Panel("cloud", 0, 170, 480, 470, "#FFF1D6"), Friend(baby, 0, feeling == Feeling.Laughs ? Pose.Cheer : Pose.Stand, 1.1f, -50).Feels(feeling));
    }

    public Node V4() => Dialogue(
        ("bear", "Mei, can your baby sister speak?", "💬"),
        ("mei", "Yes, she can say one word.", "☝️"),
        ("bear", "Is it milk?", "🍼"),
        ("mei", "No, it isn't.", "🤭"),
        ("bear", "Is it Mum? Is it Mei?", "👧🏻"),
        ("mei", "No. It's Bear!", "🐻"),
        ("bear", "Oh! I think I'm her teddy.", "🧸"));

    public Node V5() => SearchWithTorch(words, Place.LivingRoom);

    public Node V6() => NameThem(words);

    public Node V7() => ReadTheCard(words);

    /// <summary>
    /// The second value of a riddle must equal a card's name. Ten riddles meet eight cards: four
    /// answers come twice, while moon and teddy are there only as wrong choices.
    /// </summary>
    public Node V8() => ClosingCards(
        [("baby bottle", "🍼"), ("rattle", "rattle"), ("pram", "pram"), ("lullaby", "🎶"), ("baby", baby), ("flowers", "💐"), ("moon", "🌙"), ("teddy", "🧸")],
        ("She has tiny hands. Who is it?", "baby"), ("The baby is hungry. What does she need?", "baby bottle"), ("Let's sing a song for her! Which card is it?", "lullaby"), ("We push it to the park. What is it?", "pram"), ("She shakes it and makes music. What is it?", "rattle"),
        ("Fox brings them, and then he says achoo!", "flowers"), ("It's full of milk. What is it?", "baby bottle"), ("Grandma sings it in the evening.", "lullaby"), ("The baby can sleep in it when we go for a walk.", "pram"), ("Find the rattle.", "rattle"));
}
