/*
 * Builds the raft game, in which a row of boats offers words for each sentence and the sofa gets
 * smaller from one question to the next. V9 keeps its questions in one list, asked, and makes the
 * boats, the problems and the pictures from it in the same order, so an index means the same
 * question everywhere. Question draws the raft twice, once waiting and once with the word's
 * meaning on the sail, and Boats mixes right and wrong words. Size is the one source for the
 * sofa's width, its height above the deck and the seat of whoever sits on it.
 */
namespace Kestova.Camps;

// His sofa is too large for the raft, and shrinks with every right word. Boats bring them.
public sealed partial class C11_L21
{
    /// <summary>
    /// Deck is the height for feet, shoes and sofa legs. It lies 22 below the tops of the logs
    /// (-212 + 64 = -148), so whoever stands there overlaps them a little. Written is how far the
    /// word boxes are from the middle, to the right or, times ahead, to the left.
    /// </summary>
    const float Deck = -170, Written = 728;

    /// <summary>
    /// A row's place in asked decides the size of the sofa, the guest, the direction of the raft
    /// and where the right word goes among the boats. Moving a row therefore changes all of these,
    /// not only the order.
    /// </summary>
    public Node V9()
    {
        // The speech bubble and the sound both take this string, so what is read and what is heard
        // stay the same.
        const string opening = "My sofa is too big for this raft! Help me!";
        static Node Panda(Pose pose, Sprite? holds = null, float x = -300) => Friend("panda", x, pose, 1.2f, Deck, holds).FacingRight();
        // The seat lies .16 of the sofa's size above the deck: -10 for question 0, about -45 for
        // question 3. The i in a waiting picture must be the row's own place in asked, or Panda
        // floats above the cushions or sinks into them.
        static Node OnIt(Pose pose, int i, Sprite? holds = null) => Friend("panda", -420, pose, 1.1f, Deck + Size(i) * .16f, holds).FacingRight();
        static Node Sand() => Pic("⏳", 90, -10, 330);
        // With two shoes it can run, too.
        static Node Runs(float x) => AsOne(Pic("👟", x - 60, Deck + 15, 110), Pic("👟", x + 60, Deck + 15, 110));
        (string Line, string Answer, string Others, Place Shore, Mood Hour, Node Waits, Node Then)[] asked =
        [
            ("My sofa, my food, my bicycle: together they're my …", "lifestyle", "diet, relax, better", Place.Island, Mood.Day,
                AsOne(OnIt(Pose.SitOnTheGround, 0, "🍝"), Pic("🚲", 90, -30, 380)), AsOne(OnIt(Pose.SitOnTheGround, 0), Pic(Lifestyle, 90, 10, 400).Turns(-360, .2f, 1.5f))),
            ("The cat and I wake up. First of all we …", "stretch", "diet, better, jogging", Place.Beach, Mood.Day,
                AsOne(OnIt(Pose.Sleep, 1), Friend("🐈", 90, Pose.Sleep, .95f, Deck)), AsOne(Panda(Pose.WakeUp, x: -400).Feels(Feeling.Happy), Friend("🐈", 90, Pose.Bow, 1.1f, Deck))),
            ("Vegetables, fish and fruit: that's a healthy …", "diet", "screen, stretch, feel", Place.Farm, Mood.Day,
                AsOne(Panda(Pose.Beg, x: -420), Pic("🥦", -140, -70, 210), Pic("🐟", 40, -70, 220), Pic("🍎", 210, -80, 190)), AsOne(Panda(Pose.Eat, "🥦").Round(.5f), Pic("🐟", 60, -60, 240).Turned(180), Pic("🍎", 220, -80, 190))),
            ("When the sand stops, I'll put my tablet away. It's my …", "screen,time", "go, relax", Place.FutureCity, Mood.Day,
                AsOne(OnIt(Pose.SitOnTheGround, 3, Game), Sand()), AsOne(Panda(Pose.Ears, x: -420).Feels(Feeling.Surprised), Pic(Game, -110, -70, 270).Turned(10), Sand().Wobbles(8, .1f))),
            ("Rabbit has her shoes, and I have mine. We put them on and …", "go,jogging", "feel, time", Place.Forest, Mood.Evening,
                AsOne(Panda(Pose.Hold, "👟"), Rabbit(80, Pose.Hold, 1, Deck, RedShoe)), AsOne(Panda(Pose.Run), Rabbit(80, Pose.Run, 1, Deck).Dressed(shoes: Red).FacingRight())),
            ("If you go to bed early, tomorrow you'll …", "feel,better", "screen, diet", Place.Hills, Mood.Evening,
                AsOne(Glowing("🌙", 30, 405, 180), Friend("panda", -180, Pose.SleepInBed, 1.15f, Deck)), AsOne(Glowing("☀️", -20, 300, 280), Pic("🛏️", -40, -20, 440), Panda(Pose.Jump, x: -420))),
            ("After work I lie down, close my eyes and …", "relax", "jogging, lifestyle, diet", Place.Beach, Mood.Evening,
                Panda(Pose.Shoulders).Feels(Feeling.Tired), AsOne(Friend("panda", -310, Pose.Sleep, 1, Deck - 10), Pic("🐠", 160, -20, 200).Wobbles(14, .1f))),
            ("Thirty minutes of games was enough. That was my …", "screen,time", "jogging, better", Place.Mountains, Mood.Day,
                AsOne(Panda(Pose.Eyes), Pic(ScreenTime, 80, -10, 370)), AsOne(Panda(Pose.Kick), Pic(Game, 110, -70, 260), Pic("💤", 160, 120, 150))),
            ("I had a cold. I drank tea, and now I …", "feel,better", "stretch, time", Place.Snow, Mood.Day,
                AsOne(Panda(Pose.Drink, "tea").PutsOn("🧣").Feels(Feeling.Sick), Pic("tissue", 90, -70, 220)), AsOne(Panda(Pose.Cheer).PutsOn("🧣"), Pic("tea", 90, -60, 260))),
            ("How often do our legs need fun? Every day! Let's …", "go,jogging", "relax, screen", Place.Jungle, Mood.Evening,
                AsOne(Panda(Pose.Ask, x: -200), Rabbit(110, Pose.Wave, .9f, Deck)), AsOne(Runs(-420), Panda(Pose.Run, x: -190), Rabbit(130, Pose.Run, .9f, Deck).FacingRight())),
        ];
        // The rows are built once and kept in arrays. A lazy query would make new boats each time
        // it was read, and the cards, cardTransList and the panel would then hold different nodes.
        // Answers are split at a bare comma and Others at a comma with a blank, so "screen, time"
        // as an answer would yield a word that starts with a blank.
        Node[][] boats = [.. asked.Select((a, i) => Boats(a.Answer.Split(','), a.Others.Split(", "), i))];
        // Both cards and cardTransList flatten the same rows in the same order, so card n belongs
        // to boat n. A card gets its identifier and its sound from the name of its boat.
        var part = new C11_L21_V9
        {
            limit_count = 1,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. boats.SelectMany(row => row).Select(boat => new Card { _identifier = boat.Name, _rightaudio = Spoken(boat.Name) })],
            cardTransList = [.. boats.SelectMany(row => row)],
            content = Later(Group("opening", 0, 0, 0, 0, Says(opening, 70, 410, 560))),
            contentclip = Spoken(opening, "panda"),
        };
        // One group for each question, in the order of asked: position is all that ties a row of
        // boats to its sentence here.
        part.PanelTrans = Later(Group("boats", 0, 0, 0, 0, WithEachQuestion(boats.Select(row => AsOne(row)))));
        return WithCounter(
            On(Place.Sea, Scene(part, [.. asked.Select((a, i) => i == 0 ? Question(a, i) : Later(Question(a, i))), part.PanelTrans, part.content])),
            part, View(Place.ShipDeck, Mood.Evening, 1.2f, 0, 40,
                Rabbit(-660, Pose.Wave, 1.1f, -400),
                Friend("panda", -120, Pose.Shrug, 1.5f, -420).Feels(Feeling.Proud),
                Sofa(430, -290, 330), Friend("mouse", 430, Pose.SitOnTheGround, .55f, -290).Meant()))
            .Ends("panda", "No sofa on board! … Well, a small one.");
    }

    /// <summary>
    /// Guests come only when the sofa has shrunk to 640 or less, from question 5 on. Question 6 has
    /// nobody, so null must stay a valid result.
    /// </summary>
    static string? Aboard(int question) => question switch { 5 => "🐥", 7 => "🐧", 8 => "🦆", 9 => "🐿️", _ => null };

    /// <summary>
    /// Goes from 1000 at question 0 to 280 at 10, which is asked for because the last answer draws
    /// the size after its own. From 14 on the result would be negative, so a longer list needs a
    /// smaller step.
    /// </summary>
    static float Size(int question) => 1000 - question * 72;

    /// <summary>
    /// The lift shrinks with the size, so the legs stay on the deck: the middle is at 0 for size
    /// 1000 and at about -61 for 640.
    /// </summary>
    static Node Shrinking(int question) => Sofa(-420, Deck + Size(question) * .17f, Size(question));

    // What Panda does on his raft, and a sail that waits for a word. Each time it goes past another shore, and now and then it turns round.
    static Node Question((string Line, string Answer, string Others, Place Shore, Mood Hour, Node Waits, Node Then) asked, int number)
    {
        var pieces = asked.Answer.Split(',');
        // Questions 4 and 9 sail to the left, the others to the right.
        var ahead = number % 5 == 4 ? -1 : 1;
        // Kept in a variable because the Instead in the next picture must name this very node to
        // take its place.
        var waits = Named("0", Ahead(Shrinking(number), asked.Waits));
        // Only now the sail shows what the word means.
        var then = AsOne(new Instead { of = waits }, Ahead(Shrinking(number + 1).Wobbles(4, .1f), asked.Then), Pic(PictureOf(asked.Answer.Replace(',', ' ')), ahead * 430, 165, 220));
        // A single word gets the name "answer", two get "answer0" and "answer1". The words stay
        // outside Ahead, which would mirror their letters, so only their x is multiplied by ahead.
        Node[] found = [.. pieces.Select((piece, i) => Later(pieces.Length == 1 ? "answer" : $"answer{i}", Text(piece, 74, ahead * Written, At(i), 336, weight: 800)))];
        return Group("question", 0, 0, 0, 0,
        [
            AsOne(
            [
                Landscape(new(asked.Shore, asked.Hour), 1.3f, ahead * 120, 150),
                Box(0, -190, 1700, 26, 12, "#8A5A3C"),
                .. SideBySide(13, 128).SelectMany(x => new[] { Oval(x, -212, 134, 128, "#C08552", "#8A5A3C"), Oval(x, -212, 100, 96, "#F0CE9C", "#DDB07A"), Oval(x, -212, 52, 50, "#D9A870"), Oval(x, -212, 32, 30, "#F0CE9C") }),
                // The lighter the sofa, the higher the raft.
                Flat("water", 0, -480 - number * 5, 1960, 520, "#4FB2F2", 0),
                Ahead(
                    // Soon there's room for others.
                    Aboard(number) is { } guest ? Friend(guest, -740, Pose.Wave, .6f, Deck) : null!,
                    Box(290, 130, 30, 640, 10, "#A9704A"),
                    Cut("M 0 -180 Q 300 -215 620 -170 Q 580 0 620 150 Q 300 190 0 150 Z", 20, "#FFFDF5", "#F3E3BE").At(300, 160)),
            ]),
            waits,
            // His lifestyle changes by itself, anything else when all its words are there.
            Later("1", then),
            asked.Answer == "lifestyle" ? null : new WithAll { shown = found, then = then },
            .. found.SelectMany((word, i) => new[] { Box(ahead * Written, At(i), 350, 120, 40, "#FFE9A8").Edged(8, Color.Yellow), word }),
        ]);

        // Centres the boxes around 165: one word stands at 165, two at 235 and 95. With 2 instead
        // of 2f the half would be cut to 0, and two words would stand at 165 and 25.
        float At(int i) => 165 - (i - (pieces.Length - 1) / 2f) * 140;

        Node Ahead(params IReadOnlyList<Node> there)
        {
            var all = AsOne(there);
            // A scale of -1 mirrors everything in the group around the middle: the sofa at -420
            // goes to 420, and Panda faces left. Whatever goes through Ahead can thus be placed as
            // if the raft sailed to the right.
            all.Scale = new(ahead, 1);
            return all;
        }
    }

    // Each question brings its own, in another order.
    static Node[] Boats(string[] right, string[] others, int question)
    {
        List<string> words = [.. others];
        // The list is still shorter than the full row when the first right word goes in, so a
        // place such as 3 in a list of two would make Insert throw. Math.Min turns it into the end
        // of the list, which Insert allows.
        foreach (var (i, word) in right.Index()) words.Insert(Math.Min(words.Count, FewAtOnce.PlaceFor(question + i, right.Length + others.Length)), word);
        // Four words stand 430 apart, which leaves 40 between cards that are 390 wide. A fifth
        // would bring the step down to 344, and the boats would overlap.
        return [.. words.Zip(SideBySide(words.Count, 1720f / words.Count), (word, x) =>
            WordCard(word, 390, 130, x, -285).With(Cut("M -180 0 H 180 Q 150 50 90 50 H -90 Q -150 50 -180 0 Z", 12, "#C08552", "#8A5A3C").At(0, -60)))];
    }
}
