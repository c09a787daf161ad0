/*
 * Builds two scenes with the letters A to E: one in the snow, where five things go to the letters
 * they begin with, and one in a garden, where letters and presents hide. Each makes a part, fills
 * it with questions and nodes, and returns the scene around it. In the snow one index from 0 to 4
 * means a letter in the table, its place and its card, so these orders must agree. Answers are
 * tied to things by text: a card's word in the snow, a Spot's name in the garden. The garden also
 * takes along the closing view with the cake.
 */
using static Kestova.Camps.ClayLetters;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The presents lie in the snow, and in the evening there is a party in the garden.
public sealed partial class C1_L19
{
    /// <summary>
    /// The cards hold what is said, cardTransList the nodes that lie and move, and problems the
    /// questions. In Moves the third number is the start and the fourth the length: the apple sets
    /// off at .1 and takes .5, so its bounce sounds at .6.
    /// </summary>
    public Node V7()
    {
        var part = new C1_L19_V7 { isTutorial = true };
        // One card a letter, in the table's order. Its _identifier is the same word that the
        // questions below give as their answer, so both must come from Word.
        part.cards = [.. letters.Select(l => new Card
        {
            _identifier = l.Word,
            _sprite = l.Picture,
            _rightdescription = $"Yes! {l.Letter} is for {l.Word}.",
            _rightaudio = Spoken($"Yes! {l.Letter} is for {l.Word}."),
            _wrongdescription = $"No, {l.Letter} is for {l.Word}.",
            _wrongaudio = Spoken($"No, {l.Letter} is for {l.Word}."),
        })];
        // Each comes to its letter, which is glad.
        part.cardTransList =
        [
            Waiting(0, -330, Pic("🍎", -330, -265, 180), Pic("🍎", -330, -265, 180).Moves(PlaceOf(0).X, 285, .1f, .5f).Sounds("fx:bounce", .6f)),
            Waiting(1, -640, Pic("⚽", -640, -265, 180),
                Pic("⚽", -640, -265, 180).Moves(PlaceOf(1).X, 325, .1f, .4f).Moves(PlaceOf(1).X, 400, .5f, .3f).Moves(PlaceOf(1).X, 325, .8f, .3f).Sounds("fx:bounce", .5f)),
            Waiting(2, 320, Friend("🐈", 320, Pose.Sit, .5f, -345), Friend("🐈", 320, Pose.Jump, .5f, -345).Moves(PlaceOf(2).X - 8, 45, .1f, .5f).Does(Pose.Sleep, .6f).Floating()),
            Waiting(3, 0, Friend("🐕", 0, Pose.Sit, .5f, -345), Friend("🐕", 0, Pose.Run, .5f, -345).Moves(PlaceOf(3).X + 150, -345, .1f, .6f).Does(Pose.Laugh, .7f)),
            Waiting(4, 640, Pic("🥚", 640, -265, 170),
                AsOne(Pic("🥚", 640, -265, 170).Moves(PlaceOf(4).X, 270, .1f, .5f).Leaves(.9f).Floating(), Pic("🐣", PlaceOf(4).X, 285, 190).Comes(.9f).Sounds("fx:pop", .9f).Floating())),
        ];
        // These are indices into letters: C, B, E, A, D and C again. The one that comes twice has
        // to be the one for which Waiting says stays: false.
        int[] asked = [2, 1, 4, 0, 3, 2];
        // Here q counts the questions and i is the letter. The first question tells its own
        // answer, "Look! Here is C. C is for cat.", and the second, with i at 1, only asks "What
        // begins with B?" and expects "ball".
        part.problems = [.. asked.Select((i, q) => Ask(
            q == 0 ? $"Look! Here is {letters[i].Letter}. {letters[i].Letter} is for {letters[i].Word}." : $"What begins with {letters[i].Letter}?",
            letters[i].Word))];
        // Index 2 is the cat, because asked begins with 2. If another letter is to come first,
        // both must change.
        part.firstObj = part.cardTransList[2];
        // False sorts before true and equals keep their order, so the cards enter the scene as 0,
        // 1, 3, 4, 2. The list in the part is not reordered, and its indices still fit the
        // letters.
        return On(Place.Snow, Scene(part,
        [
            Landscape(new(Place.Snow), 1.2f, 0, 40),
            // The cat sits before D's snow.
            .. part.cardTransList.OrderBy(card => card == part.firstObj),
            part.cursorObj = Later(Finger()),
        ]));

        // The places are 340 apart and every second one is 40 higher: 0 gives -680, -145 and 1
        // gives -340, -105. The moves above take only their x from here. Their heights are written
        // out, so a new height here needs new ones there.
        static Vector2 PlaceOf(int i) => new(-680 + i * 340, -145 + i % 2 * 40);

        // The cat is asked for twice.
        static Node Waiting(int i, float x, Node thing, Node comes) =>
            Spot($"card {i}", x, -260, 200, 190, AsOne(InTheSnow(i, "down"), thing), AsOne(InTheSnow(i, "glad"), comes), stays: i != 2).Nearer(1.2f, 330);

        // The drift is added after the letter, at the same x and 20 higher, so it covers part of
        // it. Waiting asks for "down" before the thing has come and for "glad" afterwards.
        static Node InTheSnow(int i, string how) => AsOne(
            Clay($"{letters[i].Letter}/{how}", PlaceOf(i).X, PlaceOf(i).Y, 440).Floating(),
            Pic("snowdrift", PlaceOf(i).X, PlaceOf(i).Y + 20, 360).Floating());
    }

    // Everybody plays hide and seek, and the presents play along. Each right answer lights a lantern.
    public Node V8()
    {
        // Half of it is seen behind something, and then it jumps out.
        static Node Hides(string letter, float x, float y, Vector2 to, Func<Node> behind) => Spot(letter, x, y, 230, 230,
            AsOne(Pic($"clay letter/{letter}/stands", x, y, 330).Floating(), behind()),
            behind(), Pic($"clay letter/{letter}/cheers/glad", x, y, 330).Moves(x, y + 80, 0, .25f).Moves(to.X, to.Y, .25f, .3f).Sounds("fx:bounce", .5f).Floating()).Nearer(1.4f);

        // Kept in a variable because it is needed twice, for LooksFor and for WithCounter. Ten
        // questions go with ten landscapes, four in the evening and six at night, and with ten
        // lanterns, so a question more or less changes all of these.
        var part = new CardQuizPart();
        // The square makes the row hang in a bow, lowest at x = -70 because of the shift: 0 gives
        // -70, 350 and 480 gives 410, 398. The cord runs through the same points 44 higher, so it
        // follows the lanterns.
        Vector2[] garland = [.. SideBySide(10, 112).Select(x => new Vector2(x - 70, 350 + x * x / 4800))];
        return WithCounter(part.LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(q => Landscape(new(Place.Garden, q < 4 ? Mood.Evening : Mood.Night), 1.15f, 0, 40))),
                Cord("#C98E5C", 7, [new(-960, 500), .. garland.Select(at => at + new Vector2(0, 44)), new(960, 520)]),
                .. garland.SelectMany((at, i) => new[] { Lantern(at, "#56508C"), Lantern(at, Color.White).With(answer: i + 1) }),
                Near("laid table", 20, -210, 560),
            ],
            [
                Hides("A", -480, -95, new(-480, -20), () => Near("roses", -480, -230, 460)),
                Hides("D", -505, 185, new(-700, -110), () => Near("linden", -800, 30, 760)),
                Hides("E", 330, 170, new(330, -60), () => AsOne(Pic("🎈", 245, 70, 210), Pic("🎈", 420, 80, 210), Pic("🎈", 332, 30, 210))),
                Hides("C", 610, 50, new(610, 120), () => Near("orange tent", 610, -130, 460)),
                Hides("B", 850, 10, new(850, 40), () => Pic("🎁", 850, -210, 300)),
                Spot("cat", 610, -225, 190, 190, Friend("🐈", 610, Pose.Sit, .5f, -320), Friend("🐈", 610, Pose.Jump, .55f, -320).Feels(Feeling.Happy)).Nearer(1.5f),
                Spot("apple", -90, -90, 170, 170, Pic("🍎", -90, -90, 170).Floating(), Pic("🍎", -90, -90, 170).Floating().Wobbles(20, .1f), Friend("🐛", -80, Pose.Wave, .35f, -40).Comes(.4f)).Nearer(1.5f),
                Spot("egg", 130, -85, 190, 190, Pic("🥚", 130, -85, 185).Floating(),
                    Pic("🥚", 130, -95, 160).Wobbles(14, .1f).Leaves(.7f).Floating(), Pic("🐣", 130, -85, 200).Comes(.7f).Sounds("fx:pop", .7f).Floating()).Nearer(1.5f),
                Spot("ball", 345, -265, 185, 185, Pic("⚽", 345, -265, 185),
                    Pic("⚽", 345, -270, 160).Moves(700, 200, .1f, .4f).Moves(1150, -270, .5f, .5f).Turns(-720, .1f, .9f).Sounds("fx:bounce", .1f)),
                Spot("dog", -270, -240, 200, 200, Friend("🐕", -270, Pose.Sit, .52f, -345), Friend("🐕", -270, Pose.Laugh, .6f, -345).Bobs(0, 50, .2f)).Nearer(1.5f),
            ],
            ("A has a red present for you.", "apple"),
            ("b, b, ball! Touch the B.", "B"),
            ("C has a present. Meow!", "cat"),
            ("Apple, apple! Where is the A?", "A"),
            ("E has a present. Crack!", "egg"),
            ("D walks the dog. Find the D!", "D"),
            ("B has a present. Kick it!", "ball"),
            ("Meow, meow! Where is the C?", "C"),
            ("D has a present. Woof!", "dog"),
            ("Our last guest is E. Hello!", "E")), part, PipBlows()).Ends("bear", "Happy birthday! Blow, Pip, blow!");

        // Each place gets two of these, a dark one and over it a white one that carries answer i +
        // 1, from 1 to 10. The group holds the place, so the picture itself stays at 0, 0.
        static Node Lantern(Vector2 at, Color light)
        {
            var lantern = Pic("🏮", 0, 0, 110).Floating();
            lantern.Get<Picture>()!.Color = light;
            return Group($"lantern {at.X}", at.X, at.Y, 0, 0, lantern);
        }
    }

    /// <summary>
    /// The last view of the party, handed to WithCounter. C is larger and lower than the other four
    /// and is added after the cake, so it stands in front. The puff of breath waits until .3, when
    /// pip is already there with his mouth ready.
    /// </summary>
    static Node PipBlows() => View(new(Place.Garden, Mood.Night), 1.4f, 0, 0,
        new Confetti(),
        Pic("soft light", 60, 160, 1200).Floating(),
        Clay("A/cheers/glad", -770, 0, 420),
        Clay("B/cheers/glad", -230, 0, 420),
        Clay("D/cheers/glad", 390, 0, 420),
        Clay("E/cheers/glad", 800, 0, 420),
        Grown(Grows.Cake, "pip", 70, -470, 1.7f),
        Clay("C/cheers/glad", 600, -420, 560),
        Friend("pip", -520, Pose.Mouth, 1.25f, -440).Looks(8, 3),
        Pic("💨", -190, -60, 210).Mirrored().Comes(.3f));
}
