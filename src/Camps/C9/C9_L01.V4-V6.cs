/*
 * Builds a missing-word task, a song and a guessing game about what the cloud looks like. The
 * first two hand their content over in one call, while the game in V5 joins several pieces by
 * number. There, each thing to choose gets an index, and the questions' answers, the buttons and
 * the lists of what is on show all use it. Problems and skies are both made from asked, with one
 * more of each added at the end, so they have to grow together.
 */
namespace Kestova.Camps;

// What looks like what, and how Puff plays with everybody.
public sealed partial class C9_L01
{
    /// <summary>
    /// Each task names its word, three wrong ones in a single string, the sentence that uses it and
    /// a picture that depends on found. The word must be written the same in the brackets and in
    /// the second argument. Null stands for something that isn't in the picture yet, such as the
    /// sleep sign before "fluffy" is found.
    /// </summary>
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Bedroom,
        new MissingWord($"{FindTheWord("fluffy")}. Put it on the picture.", "fluffy", "pointed, huge, strange", "<by=pip>Good night! My pillow is fluffy.", new(Place.Bedroom, Mood.Night), found =>
        [
            Cloud("cloud", -60, found ? -210 : -40, 760, found ? "asleep" : "proud"),
            found ? Friend("pip", -60, Pose.Lie, 1.3f, -130).Meant() : Friend("pip", -640, Pose.Clap, 1.3f),
            found ? Pic("💤", 330, 220, 190) : null,
        ]),
        new MissingWord("Now find [pointed].", "pointed", "fluffy, strange, huge", "Ouch! It's very pointed.", new(Place.Desert, Mood.Evening), found =>
        [
            Pic("🌵", 130, -70, 700),
            found ? Cloud("cloud", 130, 270, 460, "effort").Bobs(0, 90, .2f).Bobs(0, 90, 1) : Cloud("cloud", -480, 130, 460, "asleep").Moves(-330, 130, .2f, 2),
        ]),
        new MissingWord("Find the word [huge].", "huge", "strange, look like, fluffy", "A huge whale, and a very small boat!", new(Place.Sea), found =>
        [
            Flat("wave", 0, -300, 2300, 700, "#3D9BFF", 0), Pic("🐋", -130, 60, 1300).Bobs(0, found ? 70 : 0, .2f),
            found ? Pic("💦", -330, 420, 330).Comes(.3f) : null,
            Flat("wave", 0, -450, 2300, 330, "#3D9BFF", 0), Pic("⛵", 420, found ? -160 : -230, 130).Wobbles(12, .3f),
        ]),
        new MissingWord("Now find [strange].", "strange", "look like, fluffy, pointed", "Ears, a sail and three legs? That's strange!", new(Place.Street), found =>
        [
            Cloud("strange", 60, -10, 860, found ? "happy" : "surprised").Wobbles(found ? 9 : 0, .2f).Wobbles(found ? 9 : 0, .9f),
            Friend("owl", -560, found ? Pose.Laugh : Pose.Think, 1.3f, -360),
        ]),
        new MissingWord("And the last words: [look like].", "look like", "pointed, huge, strange", "We look like twins!", new(Place.Meadow, Mood.Evening), found =>
        [
            Cloud("rabbit", 210, -10, 800, found ? "proud" : "happy").Bobs(0, found ? 60 : 0, .2f),
            Friend("rabbit", -380, found ? Pose.Laugh : Pose.SitOnTheGround, 1.3f, -370).FacingRight(),
        ]));

    /// <summary>
    /// Each line of the song brings its own view. In the last one the mouse waves from the castle,
    /// but comes only at 1.2, when the cloud, Mei and the moon are already there.
    /// </summary>
    public Node V6() => Song("mei",
        ("What do you look like, cloud in the sky?", View(Place.Beach, Mood.Day, 1.5f,
            Friend("mei", -430, Pose.PlayTheGuitar, 1.7f, -480), Cloud("cloud", 380, 190, 620, "proud").Wobbles(6, .4f).Wobbles(6, 1.2f), Pic("🦀", 460, -330, 230))),
        ("A fluffy white sheep that is learning to fly!", View(Place.Farm, Mood.Evening, 1.3f,
            Cloud("sheep", 800, 170, 620).Moves(330, 270, .2f, 1.2f).Moves(60, 120, 1.6f, 1).Moves(-160, 270, 2.8f, 1),
            Pic("🐑", -640, -220, 460), Pic("🐑", 560, -290, 330), Pic("🐑", 100, -310, 260))),
        ("What do you look like, pointed and tall?", View(Place.Castle, Mood.Evening, 1.3f,
            Cloud("hat", 260, 60, 900, "proud"), Friend("mei", -480, Pose.PointUp, 1.5f, -440).FacingRight())),
        ("A strange fluffy castle, and that isn't all!", View(Place.Hills, Mood.Night, 1.4f, 0, 60,
            Pic("soft light", 160, 60, 1500), Cloud("castle", 160, 40, 940), Friend("mei", -560, Pose.Sing, 1.4f, -430).FacingRight(), Friend("mouse", 160, Pose.Wave, .55f, 230).Meant().Comes(1.2f), Pic("🌙", 760, 360, 230))));

    // Mum and Puff play a guessing game all day long. In the end Puff is too tired to be in the sky.
    public Node V5()
    {
        (string Line, string Hint, string Reply, string Like, Sprite[] Three, Backdrop Place, IEnumerable<IPiece?> Found)[] asked =
        [
            ("What does Puff want to look like?", "It wants a flat beak.", "Yes! And this duck thinks it's her mum.", "duck", ["🦉", "🦆", "🐓"], new(Place.River),
                [Cloud("duck", 330, 60, 900, "surprised"), Pic("🦆", -330, -230, 460).Moves(-190, 10, .1f, .6f), Pic("💕", 20, 330, 210).Comes(.8f)]),
            ("And what will it look like at the beach?", "It wants pointed towers.", "A castle! And here comes its king.", "castle", ["🐚", "⛵", "🏰"], new(Place.Beach, Mood.Evening),
                [Cloud("castle", 230, 40, 820), Pic("🦀", 1100, -280, 460).Moves(520, -280, .1f, .8f), Pic("👑", 1100, -60, 210).Moves(520, -60, .1f, .8f)]),
            ("Fox is hungry! What will Puff look like?", "It wants to stand in a cone.", "Stop, Fox! Don't eat Puff!", "ice cream", ["🍩", "🧁", "🍦"], new(Place.Park),
                [Cloud("ice cream", 540, 40, 820, "effort").Wobbles(7, .3f).Wobbles(7, 1), Friend("fox", 60, Pose.Jump, 1.15f, -400).Feels(Feeling.Yummy).FacingRight()]),
            ("Brr! What does Puff want to look like now?", "It wants a carrot for a nose.", "A snowman! They look like brothers.", "snowman", ["⛄", "🐧", "🐇"], new(Place.Snow, Mood.Evening),
                [Cloud("snowman", 520, 20, 840), Pic("⛄", -60, -60, 800).Wobbles(7, .2f).Wobbles(7, 1)]),
            ("Good night, Puff! What do you want to look like?", "Somebody with long ears.", "A rabbit! Good night, bunny.", "rabbit", ["🦔", "🐇", "🐸"], new(Place.Meadow, Mood.Night),
                [Cloud("rabbit", 130, 40, 820, "asleep"), Pic("🐇", 680, -230, 440), Pic("💤", 560, 330, 230).Comes(.5f)]),
        ];
        // Each thing once, in order of first appearance. The rabbit is a wrong choice for the
        // snowman and the right one at night, so it has one number, 11, for both.
        Sprite[] things = [.. asked.SelectMany(a => a.Three).Distinct()];
        // Looks the thing up by equality, so the sprite from ThingLike finds the one written in
        // asked.
        int Number(Sprite thing) => Array.IndexOf(things, thing);
        // The answers become "1", "5", "8", "9" and "11". The morning question follows as the
        // sixth and has no row in asked.
        var part = new C9_L01_V5
        {
            problems =
            [
                .. asked.Select(a => Asks(a.Line, a.Hint, $"{Number(ThingLike(a.Like))}", a.Reply)),
                Asks("Good morning! What does Puff look like today?", "I can't see it!", "", "It looks like a bed. Shh!"),
            ],
        };
        // The number that a click sends is the place in things, the same one that stands in the
        // answers. All buttons start at one spot and are spread out for each question by
        // AFewAtATime.
        Node[] buttons = [.. things.Select((thing, i) => Loose(thing.Name, thing, 400).At(0, -225).Calls(part.OnButtonClick, i))];
        // Clouds holds six views for the six problems: one per row, then the meadow with the sun.
        // The sleeping cloud under "blue" is apart from them, wrapped in Later.
        var main = Group("Main", 0, 0, World.Width, World.Height,
            Landscape(Place.Meadow, 1.3f, 0, 60),
            Later("blue", AsOne(Cloud("cloud", 260, -170, 860, "asleep"), Pic("💤", 640, 190, 260), Friend("mouse", 260, Pose.Sleep, .9f, 30).Meant())),
            Group("Clouds", 0, 0, 0, 0,
            [
                new TurnsWithQuestions(),
                .. asked.Select((a, i) =>
                {
                    // Here the cloud is still a plain one, happy and proud by turns, so it doesn't
                    // give the answer away. The shape itself appears in Found, inside "true".
                    var sky = View(a.Place, 1.3f, 0, 60, Named("cloud", Cloud("cloud", 200, 215, 540, i % 2 == 0 ? "happy" : "proud")), Later("true", AsOne(a.Found)));
                    // Added to each sky on its own, next to its "cloud" and its "true".
                    sky.Add(new CloudComesTrue());
                    // The first sky stays outside Later, as its question is the first.
                    return i == 0 ? sky : Later(sky);
                }),
                Later(View(Place.Meadow, 1.3f, 0, 60, Pic("☀️", 330, 200, 400))),
            ]),
            Named("mother", Friend("mum", -700, Pose.Explain, .88f, -400)));
        // Affects what lies inside main; the panel beside it isn't enlarged.
        main.Zoom = 1.1f;
        // The strings in now have the order of asked, with numbers into buttons: the first is
        // "0,1,2" and the last "12,11,13". The order within Three is the order on the screen, so
        // changing it moves the right answer.
        return Scene(part,
            main,
            Later("Panel", AsOne(
                Panel("bubble", -560, 290, 600, 190, Color.White, new Node("tip") { Position = new(-120, -90), Size = new(70, 70), Angle = 45, With = { new Shape { Radius = 12 } } }),
                Named("textUI", Text("", 62, -560, 290, 540, 170, weight: 800)),
                Group("Buttons", 0, 0, 0, 0, buttons),
                AsOne(new AFewAtATime { things = buttons, now = [.. asked.Select(a => string.Join(',', a.Three.Select(Number)))], from = -250, step = 460 }))));

        // Puts one row into the form the part works with. The hint is both spoken and kept as
        // text, so the two change together. The reply fills the text and the sound of the fields
        // named _wrong….
        static Question Asks(string line, string hint, string answer, string reply) => new()
        {
            _questionText = line,
            // Who can't read yet hears what it wants.
            _questionAudio = Spoken($"{line} {hint}", "mum"),
            _extraQuestion = hint,
            _answer = answer,
            _wrongDescription = reply,
            _wrongAudio = Spoken(reply, "mum"),
        };
    }

    /// <summary>
    /// Keys must match Like in asked letter by letter. "rabbit" has no arm and takes the last one,
    /// as would a misspelled shape.
    /// </summary>
    static Sprite ThingLike(string cloud) => cloud switch { "duck" => "🦆", "castle" => "🏰", "ice cream" => "🍦", "snowman" => "⛄", _ => "🐇" };
}
