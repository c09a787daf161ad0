/*
 * Builds the node trees of four views about films: a told story, a quiz on four tiny films, a talk
 * in pictures and a quiz in which sentences are put together from words. V1 to V4 each return a
 * Node of their own and do not call one another; what they have in common is a handful of static
 * helpers that turn a place and a size into a figure or prop. Positions count from the middle of
 * the picture, x to the right and y upwards. In V2 and V4 the quiz is built first and adjusted,
 * and After then sets the told scenes before it, though they are written last. How a quiz answers
 * to taps is left to the part object handed over with its pages.
 */
namespace Kestova.Camps;

// The tiger sleeps in every scene, whoever shouts, drums or flies past.
public sealed partial class C12_L21
{
    /// <summary>
    /// Size comes before pose here, while Friend takes them the other way round. The default pose
    /// is for shooting; V4 passes Pose.Hold where the camera is only held.
    /// </summary>
    static Node Films(string who, float x, float size, Pose pose = Pose.TakeAPhoto) => Friend(who, x, pose, size, Feet, FilmCamera);

    /// <summary>
    /// The 💤 is placed from the tiger's own x and size, so it stays by her when she is moved or
    /// scaled: Asleep(330, 1.5f) puts it at x 630, y 30. Its own size stays 180 at any scale. V4
    /// has a separate Lies for its pages, so a change here does not reach those.
    /// </summary>
    static Node Asleep(float x, float size) => AsOne(Tiger(x, Pose.Sleep, size, Feet), Pic("💤", x + 200 * size, -60 + 60 * size, 180).Bobs(0, 40, .3f));

    /// <summary>
    /// Hangs from y 640 down to the given y. A box is placed by its middle, hence the half sum:
    /// Rope(90, -10) is 650 high around 315, which spans -10 to 640. The end must lie below 640, or
    /// no height is left.
    /// </summary>
    static Node Rope(float x, float y) => Box(x, (640 + y) / 2, 18, 640 - y, 9, "#B97B4B");

    /// <summary>
    /// Each entry pairs the lines spoken with the picture they are spoken over, and the order
    /// carries the joke. The ninth scene shows the old title and, a moment later, a red bar through
    /// it; the tenth shows the same poster with the new title, so the two must stay neighbours. In
    /// the stunt scene rope and rabbit share one group, so that they tilt and swing as one; turned
    /// singly, the rabbit would part from its rope.
    /// </summary>
    public Node V1() => Story(
        ([("owl proud", "I'm the director! Our film is called \"The Dangerous Tiger\".")],
            View(Place.Theatre, 1.4f, 0, 60, Pic(Director, -360, -10, 900), Pic("🎬", 440, -60, 620).Wobbles(6, .3f))),
        ([("mei", "You've got the main role, cat. Hold still!")],
            View(Place.Theatre, 1.5f, 0, 60, Tiger(360, Pose.WakeUp, 1.4f, Feet).Feels(Feeling.Tired), Friend("mei", -380, Pose.Hold, 1.4f, Feet, "🖌️"))),
        ([("jun", "Scene one. Action!")],
            View(Place.Jungle, Mood.Day, 1.4f, Films("jun", -420, 1.4f), Tiger(460, Pose.Stand, 1.35f, Feet).Feels(Feeling.Tired), Pic("🎬", 60, -240, 300))),
        ([("fox scared", "Help! A tiger!"), ("🐱 tired", "Purr … purr …")],
            View(Place.Jungle, Mood.Day, 1.6f, Friend("fox", -440, Pose.Run, 1.4f, Feet).Feels(Feeling.Scared), Asleep(330, 1.5f))),
        ([("owl angry", "Cut! Have you read the script yet?"), ("🐱 tired", "Not yet.")],
            View(Place.Jungle, Mood.Day, 1.5f, Friend("owl", -460, Pose.Shout, 1.4f, Feet), Tiger(380, Pose.SitOnTheGround, 1.55f, Feet).Feels(Feeling.Tired), Pic(TheScript, 30, -260, 300).Turned(14))),
        ([("bear shouts", "Then I'll roar for her. Roaaar!")],
            View(Place.Jungle, Mood.Day, 1.5f, Pic("🌴", -820, -40, 760).Turns(-30, .4f, .8f), Friend("bear", -330, Pose.Shout, 1.45f, Feet), Asleep(460, 1.3f))),
        ([("rabbit happy", "And I'll do the stunt!")],
            View(Place.Jungle, 1.3f, 0, 60, Asleep(-560, 1.1f), Pic("🎂", 620, -170, 440), Group("swing", 60, 0, 0, 0, Rope(90, -10), Friend("rabbit", 0, Pose.Jump, .85f, -270).Meant()).Turned(-14).Turns(16, .2f, 2))),
        ([("owl sad", "Asleep in every scene! And we haven't got an ending.")],
            View(Place.Theatre, 1.6f, 0, 60, Strip(130, 90, 560), Friend("owl", -800, Pose.Shrug, 1, Feet))),
        ([("mouse", "Perhaps we just have the wrong title.")],
            View(Place.Theatre, 1.5f, 0, 60, Poster("The Dangerous Tiger", 60, Box(0, 262, 900, 18, 9, "#E5484D").Comes(1.2f)), Friend("mouse", -600, Pose.Hold, 2, Feet, "🖌️"))),
        ([("fox laughs", "\"The Tiger Who Couldn't Wake Up\"! Ha, ha, ha!")],
            View(Place.Theatre, 1.5f, 0, 60, Poster("The Tiger Who Couldn't Wake Up", 60), Friend("fox", -600, Pose.Laugh, 1.3f, Feet))),
        ([("panda cries", "It's the best film I've ever seen!")],
            View(Place.Theatre, 1.9f, 0, 60, Pic("🍿", 460, -130, 560), Friend("panda", -260, Pose.Cry, 1.5f, Feet), Pic("💦", 120, 200, 260).Comes(.3f))),
        ([("pip happy", "You've won a prize! Have you seen our film yet?"), ("🐱 tired", "Not … yet …")],
            View(Place.Party, 1.4f, 0, 60, Pic(Cup, 360, 20, 900), Friend("pip", -480, Pose.Cheer, 1.6f, Feet), new Confetti())));

    /// <summary>
    /// Titles longer than 20 characters get the smaller letters: "The Dangerous Tiger" has 19 and
    /// is set in 84, "The Tiger Who Couldn't Wake Up" has 30 and is set in 64. What is passed as
    /// over comes last and so lies on top of the title. Its place is counted from the middle of the
    /// poster, where the title stands at y 262; a bar meant to strike it out needs that same
    /// height.
    /// </summary>
    static Node Poster(string title, float y, Node? over = null) => Panel("poster", 330, y, 1060, 760, "#FFF1C9", Pic("sleeping-cat", 0, -70, 760), Text(title, title.Length > 20 ? 64 : 84, 0, 262, 1000, weight: 800), over);

    // Three pictures of a film: it gets louder and louder, and the tiger sleeps.
    static Node Strip(float x, float y, float size) => Group("strip", x, y, 0, 0, Box(0, 0, size * 2.75f, size * 1.25f, 20, "#2B3147"),
        AsOne(SideBySide(3, size * .88f).Select((at, i) => Group("picture", at, 0, size * .8f, size * .94f, new Shape { Color = Pastels[i], Radius = 16, Touchable = false }, new Mask { Radius = 16 },
            Pic(new[] { "🥁", "🎂", "🎺" }[i], -size * .12f, size * .2f, size * .38f),
            Pic("💤", size * .24f, size * .04f, size * .2f),
            Tiger(0, Pose.Sleep, size / 820, -size * .42f).Meant()))),
        AsOne(new[] { -1, 1 }.SelectMany(side => SideBySide(9, size * .29f).Select(at => Box(at, side * size * .55f, size * .12f, size * .07f, 6, "#FFFFFF")))));

    /// <summary>
    /// The questions follow the order in which the films are told below: biscuit, snail, ghost,
    /// frog. Moving a film means moving its question too.
    /// </summary>
    public Node V2()
    {
        // With nothing in found this is a wrong answer, made by Other; with a view in found it
        // becomes a Spot that has something to show. So the snail is a plain Thing on the first
        // page, yet the answer on the second.
        static Node Thing(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Other(name, look, x, -90, 520) : Spot(name, x, -90, 540, 560, Pic(look, x, -90, 560), found);
        // The second text of each page names its right answer and must match the name of a Spot in
        // that page's view. Being a Spot is not enough to be right: the princess is one as well,
        // only because she is drawn as a figure. The flour page spells out QuestionPage because a
        // bare new(...) has no type yet on which .Or could be called.
        var quiz = By(new C12_L21_V2_CardQuiz(), () => AskOnPages(Place.Theatre, "fox",
            new("Which film has the smallest hero and the shortest ending?", "biscuit", View(Place.Theatre, 1.5f, 0, 60,
                Pic("🌵", -850, -60, 560), Thing("snail", "🐌", -560), Near("reeds", 840, -120, 560), Thing("frog", "🐸", 600),
                Thing("biscuit", Biscuit, 20,
                    View(Place.Kitchen, 1.8f, 0, 60, Friend("bear", -160, Pose.Eat, 1.45f, Feet, "🍪"),
                        Pic("cape", 440, -130, 560)))), "Yes! It was over in one bite.")
            { Wrong = "Look for the smallest hero." },
            new("Who arrives when the sun comes up again?", "snail", View(Place.Desert, 1.3f, 0, 60, Pic("🌞", 330, 250, 300),
                Thing("train", "🚂", -600), Thing("horse", "🐎", 0),
                Spot("snail", 620, -120, 460, 460, Friend("snail", 620, size: 1.1f, y: Feet),
                    View(Place.Desert, Mood.Day, 1.6f, Pic("🌞", 600, 300, 320), Cowgirl(-160, 2.1f),
                        Pill("pole", 480, -190, 22, 420, "#8A93A6"), Pic("🏁", 630, -100, 350)))), "Good morning, cowgirl!")
            { Wrong = "It took her all night." },
            new QuestionPage("What made the ghost white?", "flour", View(Place.Kitchen, 1.4f, 0, 60, Friend("panda", 0, Pose.Cheer, 1.2f, Feet).Dressed(shirt: Color.White, trousers: Color.White),
                Thing("snow", "❄️", -620),
                Thing("flour", "flour", 620,
                    View(Place.Kitchen, 1.7f, 0, 60, Friend("panda", -360, Pose.Cook, 1.3f, Feet).Dressed(shirt: Color.White, trousers: Color.White),
                        Pic("🎂", 420, -150, 600)))), "And now he's baking a cake.")
            { Wrong = "It's in every kitchen." }.Or("☁️"),
            new("Who went home without a kiss?", "frog", View(Place.River, 1.3f, 0, 60,
                Spot("princess", -520, -60, 460, 640, Friend("👸🏻", -520, Pose.Stand, 1.05f, Feet)), Thing("duck", "🦆", 60),
                Spot("frog", 620, -110, 460, 520, Friend("🐾🐸", 620, Pose.Sit, 1.4f, Feet),
                    View(Place.River, 1.7f, 0, 60, Friend("🐸", -220, Pose.Write, 1.45f, Feet).Feels(Feeling.Sad), Pic(TheScript, 420, -130, 560)))), "Poor frog! He's writing part two.")
            { Wrong = "Look! Who isn't there?" }));
        // Only the first child that carries TurnsWithQuestions gets the name. First throws if
        // there is none, so a changed page layout shows up while the view is built, not later at a
        // tap.
        quiz.Children.First(child => child.Get<TurnsWithQuestions>() is not null).Name = "answers";
        // Some pictures change while they are being told, and their times belong together. The
        // white bear leaves at 3.8 and the floury panda comes at 3.8 on the same spot, x 420, so
        // one seems to turn into the other; change both numbers or neither.
        return quiz.After(new C12_L21_V2(),
            ([("fox", "\"The Brave Biscuit\": It wants to cross the table."), ("bear hungry", "I'm not hungry. Yes, I am!")],
                View(Place.Kitchen, 1.5f, 0, 60, Friend("bear", 520, Pose.Eyes, 1.4f, Feet), TableEdge(-210), Pic(Biscuit, -640, 20, 500).Moves(80, 20, .4f, 4.4f).Wobbles(5, .5f))),
            ([("fox", "\"Snail Goes West\": She rides into the sunset."), ("snail", "It takes me … all night.")],
                View(Place.Desert, Mood.Evening, 1.3f, 0, 60, Pic("🌞", 560, 130, 430).Moves(560, -160, .6f, 5), Cowgirl(-260, 2))),
            ([("fox scared", "\"The Ghost in the Kitchen\": Something white comes nearer!"), ("panda", "It's me. The flour fell on my head.")],
                View(Place.Kitchen, Mood.Night, 1.6f, 0, 60,
                    Friend("🐻‍❄️", 420, Pose.Cheer, 1.3f, Feet).Dressed(shirt: Color.White, trousers: Color.White, shoes: Color.White).Leaves(3.8f),
                    Friend("panda", 420, Pose.Shrug, 1.4f, Feet, wears: Flour).Dressed(shirt: Color.White, trousers: Color.White).Comes(3.8f),
                    Friend("fox", -480, Pose.Knees, 1.4f, Feet).Feels(Feeling.Scared))),
            ([("fox", "\"Love at the Pond\": A frog has waited there for years."), ("fox surprised", "At last a princess comes, and she kisses the duck!")],
                View(Place.River, 1.4f, 0, 60, Friend("🐾🐸", -520, Pose.Sit, 1.5f, Feet), Pic(Duck, 330, -30, 820).Comes(3.4f))));

        // The hat is shifted towards the middle of the picture, the side on which the head is
        // taken to be: right for a negative x, left otherwise. Cowgirl(-260, 2) puts it at x -108,
        // 524 above Feet and 220 big. Every offset grows with size, so the hat keeps its seat.
        static Node Cowgirl(float x, float size) => AsOne(Friend("snail", x, size: size, y: Feet), Pic("western-hat #B97B4B", x + (x < 0 ? 76 : -76) * size, Feet + 262 * size, 110 * size));
    }

    /// <summary>
    /// One view without words comes first, then seven lines, each with its own picture. The popcorn
    /// links them: the rabbit holds it, it flies up at the fright, and the fox has it by the next
    /// line, which is why his words are a mumble.
    /// </summary>
    public Node V3()
    {
        // In the bakery picture the two pills come before the couple and the croissant, so that
        // these lie on top of the thought. The large one reaches from x -170 to 850 and the three
        // pictures from -105 to 750; a wider picture needs a wider cloud.
        return TalkInPictures(
            View(Place.Theatre, 1.5f, 0, 60, Friend("rabbit", -300, Pose.Laugh, 1.2f, Feet), Friend("fox", 330, Pose.Eat, 1.4f, Feet, "🍿")),
            ("fox happy", "Have you seen this film yet?", View(Place.Street, Mood.Evening, 1.2f, 0, 60, Pic("cinema", 330, 70, 960), Friend("fox", -640, Pose.Point, 1.15f, Feet).FacingRight(), Friend("rabbit", -240, Pose.Hold, 1, Feet, "🍿"))),
            ("rabbit worried", "Not yet. I'm afraid of the ending.", View(Place.Street, Mood.Evening, 1.8f, Friend("fox", -520, Pose.Listen, 1.3f, Feet), Friend("rabbit", 330, Pose.Hold, 1.25f, Feet, "🍿").Trembles())),
            ("fox", "Don't worry, they all …", View(Place.Street, Mood.Evening, 2, Together("fox", Pose.Whisper, "rabbit", 0, 1.25f, Feet))),
            ("rabbit scared", "Don't tell me!", View(Place.Street, Mood.Evening, 1.6f, Friend("fox", -560, Pose.Stand, 1.2f, Feet).Feels(Feeling.Surprised), Friend("rabbit", 330, Pose.Ears, 1.25f, Feet), Pic("🍿", -60, 60, 420).Turned(40).Moves(-60, 240, .1f, .6f))),
            ("fox", "Mmpf mpf mmpf.", View(Place.Street, Mood.Evening, 2.2f, 0, 60, Friend("fox", -200, Pose.Eat, 1.5f, Feet, "🍿").Feels(Feeling.Yummy), Pic("🍿", 460, -110, 560))),
            ("rabbit surprised", "They all get married and open a bakery?",
                View(Place.Street, Mood.Evening, 1.6f, Friend("rabbit", -520, Pose.Think, 1.25f, Feet), Pill("small", -190, 150, 90, 90, "#FFFFFFE0"), Pill("cloud", 340, 150, 1020, 600, "#FFFFFFE0"),
                    Pic("👰🏻", 60, 160, 330), Pic("🤵🏻", 330, 160, 330), Pic("🥐", 610, 150, 280))),
            ("fox sad", "I only said: may I have more popcorn?", View(Place.Street, Mood.Evening, 1.7f, Friend("fox", -360, Pose.Beg, 1.4f, Feet), Friend("rabbit", 440, Pose.Laugh, 1.2f, Feet))));
    }

    // What is written runs on a film.
    static Node Film() => Group("film", 0, SentenceBook.Subtitled.Line, 0, 0, Box(0, 0, 1980, 132, 0, "#2B3147"), Box(0, 0, 1980, 82, 0, "#FFF9E8"),
        AsOne(new[] { -1, 1 }.SelectMany(side => SideBySide(32, 60).Select(at => Box(at, side * 53, 26, 14, 5, "#FFFFFF")))));

    // The words say what the cat has done, and then she does it.
    public Node V4()
    {
        // Her head lies lower than her feet.
        static Node Lies(float x, float size) => AsOne(Tiger(x, Pose.Sleep, size, Feet + 45 * size + 45), Pic("💤", x + 170 * size, 165 * size, 240));
        (string Sentence, Node Seen, Node Then)[] scenes =
        [
            ("The cat / has / fallen asleep. | hasn't", Page(Place.Jungle, Films("jun", -560, 1.4f), Lies(230, 1.4f)),
                Page(Place.Jungle, Films("jun", -700, 1.2f, Pose.Hold), Lies(60, 2))),
            ("The cat / hasn't / woken up / yet. | has", Page(Place.Jungle, Friend("bear", -700, Pose.Drum, 1.2f), Lies(60, 1.95f)),
                Page(Place.Jungle, Friend("bear", -720, Pose.Drum, 1.1f), Friend("fox", -390, Pose.PlayTheTrumpet, 1.1f), Lies(250, 1.7f))),
            ("The cat / has / woken up. | fallen asleep.", Page(Place.Jungle, Tiger(-160, Pose.SitOnTheGround, 1.6f).Feels(Feeling.Surprised), Pic("🐟", 230, 40, 330).Wobbles(8, .2f)),
                Page(Place.Jungle, Tiger(-60, Pose.Jump, 1.3f), Pic("🐟", 470, 200, 440))),
            ("The cat / has / fallen asleep / again. | yet.", Page(Place.Jungle, Lies(-160, 1.6f), Pic(FishBones, 420, -240, 330)),
                Page(Place.Jungle, Friend("bear", -700, Pose.Shrug, 1.3f), Lies(80, 1.9f), Pic(FishBones, 500, -300, 260))),
        ];
        // In each scene's text, slashes part the pieces in the order they must be tapped, and what
        // follows the bar is an extra piece that does not belong. "The cat / hasn't / woken up /
        // yet. | has" thus gives four pieces to place and "has" as the trap.
        var part = new C12_L21_V4_quiz();
        // The bear has one line for each scene, in the same order: the drumming goes with the
        // second, the fish with the third, the bones with the fourth. A new scene needs a new line
        // at the same place.
        var quiz = SentenceScenes.Builds(part, Place.Bedroom, SentenceBook.Subtitled, scenes).Telling("bear", "Action! … Do you hear that?", "I've been drumming for an hour.", "Sniff, sniff! Who has brought a fish?", "The fish is gone, and so is my tiger.");
        // The film strip takes the paper's place among the children, so it keeps the same layer in
        // relation to the words. Its height comes from SentenceBook.Subtitled, the layout also
        // given to Builds; with another layout there, Film would have to follow.
        quiz.Add(Film(), quiz["paper"].Index);
        // Comes only after the paper's index has been read, since the strip is placed by it.
        quiz["paper"].Destroy();
        // The opening is set in the bedroom, as the quiz itself is, and the bear who speaks here
        // also tells the scenes; the jungle belongs only to the pages of the film.
        return quiz.After(([("bear", "Oh dear! What has the cat done in my film? Build it word by word.")],
            View(Place.Bedroom, 1.5f, 0, 60, Friend("bear", -400, Pose.Shrug, 1.4f, Feet), Asleep(400, 1.4f))));
    }
}
