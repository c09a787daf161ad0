/*
 * Builds a quiz of ten questions in which the sheep that is tapped leaps over a fence into Zarir's
 * bed. The index in jumpers is the question, and it also picks the card, the flying sheep, the
 * motion, the landscape and the shape of the bed. A right answer makes C4_L07_V8 set "b_state" to
 * that index, which starts the motion from Jump. Card and flying sheep are two nodes, so the
 * motion has to begin where the card stands.
 */
namespace Kestova.Camps;

// Every right answer sends one over the fence in a way of her own. She creeps under Zarir's blanket, which gets fatter and lifts him up.
public sealed partial class C4_L07
{
    /// <summary>
    /// High is the height at which she crosses the fence, Turn her tilt there and Size her scale
    /// there. The order is the order of the questions, and each line names its number in plain
    /// text, so a row can only move as a whole, along with its entries in places and comes.
    /// </summary>
    static readonly (int Number, string Line, string Flies, float High, float Turn, float Size, Sprite? With)[] jumpers =
    [
        (70, "The sheep want to jump. Tap number seventy!", "jumps right", 260, 0, 1.6f, null),
        (16, "Sixteen is small, but she can jump high!", "jumps right", 370, 0, 1.1f, null),
        (60, "Sixty is holding on to her hat!", "holds", 190, -10, 1.6f, "👒"),
        (17, "Seventeen is closing her eyes. Hop!", "sleeps", 260, 0, 1.6f, null),
        (90, "Ninety has a balloon. She can fly!", "waves", 130, 0, 1.5f, "🎈"),
        (19, "Nineteen can jump and eat grass.", "holds", 230, 0, 1.6f, "🌿"),
        (80, "Eighty is heavy today. One, two, three!", "gasps", 130, 12, 2.1f, null),
        (18, "Eighteen is jumping backwards!", "jumps", 260, 0, 1.6f, null),
        (100, "Make room! Here comes a hundred.", "jumps right", 170, 0, 2.2f, null),
        (66, "Sixty-six is the last one. Good night!", "laughs", 230, 0, 1.6f, "🧸"),
    ];

    // As high as so many sheep under his blanket.
    static Node FatBed(int sheep)
    {
        // Question i shows the bed with the i sheep that went before. With four, everything is 72
        // higher, and the blanket is 72 taller but moved up by only half of that, 36.
        var up = sheep * 18;
        return AsOne(
            Box(620, 50, 690, 640, 90, "#C98A55", "#8F5A36"),
            Pic("pillow", 620, 30 + up, 600),
            Friend("zarir", 620, y: -400 + up).Feels(sheep < 4 ? Feeling.Tired : Feeling.Asleep).Floating(),
            Duvet(620, -290 + up / 2, 740 + sheep * 22, 300 + up, "#7A5BD6"));
    }

    public Node V8()
    {
        // Four are near, and another one comes for each that goes. Who came last is sometimes asked for first.
        const float a = -780, b = -532, c = -284, d = -36;
        // Together with comes this keeps four cards near, each in a place of its own. Card 0
        // leaves c after the first question, and card 5, which comes with question 1, takes c.
        float[] places = [c, a, a, b, d, c, b, b, d, a, c, b, d];
        // Card i goes once question i is past, so its number here must not be greater than i, or
        // it would be missing when it is asked for.
        int[] comes = [0, 0, 2, 0, 0, 1, 4, 7, 5, 3, 6, 8, 9];
        // The last three only wait, so that nobody is alone.
        int[] numbers = [.. jumpers.Select(one => one.Number), 76, 61, 86];
        var part = new C4_L07_V8
        {
            cardTransList = [.. numbers.Select((number, i) =>
            {
                var face = Named("face", Sheep(number, i % 3 == 1 ? "waves" : i % 3 == 0 ? "sits" : "laughs", 0, 0, 390));
                // Height -175, scale 1.25 and the face of 390 are also the start of the motion in
                // Jump. Change them together, or she jerks when she sets off.
                return Group($"{number}", places[i], -175, 240, 270,
                    new Shape { Color = Color.Clear },
                    Later(Group("right", 0, 0, 240, 270, new Sparkling(), new ComesAlive { Waits = face })),
                    face,
                    WrongSign(170)).Sized(1.25f);
            })],
            cards = [.. numbers.Select(number => new Card { _identifier = $"{number}" })],
            problems = [.. jumpers.Select(one => Ask(one.Line, $"{one.Number}"))],
            b_anim = new Animator { First = "-", Motions = [.. jumpers.Select((_, i) => Jump(i, places[i]))] },
        };
        var flock = Group("flock", 0, 0, 0, 0, [part.b_anim, .. jumpers.Select((one, i) => Named($"sheep {i}", Sheep(one.Number, one.Flies, 0, 0, 390)))]);
        // Child i is taken for sheep i. Another node in front of the sheep would give them the
        // wrong things to carry and run past the end of jumpers.
        foreach (var (i, sheep) in flock.Children.Index())
        {
            // Unseen until her own motion sets the opacity to 1; otherwise all ten would be there
            // beside their cards.
            sheep.Opacity = 0;
            if (jumpers[i].With is { } with) sheep.Add(with.Name switch { "🎈" => Pic(with, 110, 160, 190), "👒" => Pic(with, 0, 165, 200), _ => Pic(with, 0, 0, 130) });
        }
        (Place Where, Mood Hour)[] there = [(Place.Hills, Mood.Day), (Place.Farm, Mood.Evening), (Place.Mountains, Mood.Evening), (Place.Hills, Mood.Night)];
        return WithCounter(Scene(part,
        [
            new Approach { Enough = 0 },
            // It gets dark while they jump.
            WithEachQuestion(jumpers.Select((_, i) => Landscape(new(there[i / 3].Where, there[i / 3].Hour), 1.3f, -120, 60))),
            WithEachQuestion(jumpers.Select((_, i) => FatBed(i))),
            Group("waiting", 0, 0, 0, 0, [new NearTheFence { Comes = comes }, .. part.cardTransList]),
            Plank(80, -250, 38, 300),
            Plank(180, -250, 38, 300),
            Plank(130, -170, 210, 38),
            Plank(130, -290, 210, 38),
            flock,
        ]), part,
            View(Night(), 1.2f, 0, 60,
                InOneBed(-210, -400, ("🐑", 66), ("zarir", 0), ("🐑", 100)),
                Friend("owl", 700, Pose.Hush, 1.2f, -430, wears: "nightcap")))
            .Ends("owl", "Shh! A hundred sheep are asleep.");
    }

    static Motion Jump(int i, float from)
    {
        var (number, _, flies, high, turn, size, _) = jumpers[i];
        // The place to land rises by 18 with each sheep, as the bed does in FatBed: -60 for the
        // first and 102 for the last.
        var (name, top) = ($"sheep {i}", -60 + i * 18);
        // She is over the fence from 1 to 1.9, lands at 2.3 already asleep, then shrinks, sinks by
        // 200 and fades. ClickedRight sets "b_state" back after three seconds, so 2.9 just fits.
        return new()
        {
            Name = $"{i}",
            When = "b_state",
            Is = i,
            Length = 2.9f,
            Tracks =
            [
                Track.Of(name, Moves.Opacity, (0, 1), (2.6f, 1), (2.9f, 0)),
                Track.Of(name, Moves.X, (0, from), (1, 90), (1.9f, 230), (2.3f, 430), (2.9f, 500)),
                Track.Of(name, Moves.Y, (0, -175), (1, high), (1.9f, high), (2.3f, top), (2.5f, top), (2.9f, top - 200)),
                Track.Of(name, Moves.Turn, (0, 0), (1, turn), (1.9f, turn), (2.3f, turn * 2)),
                Track.Of(name, Moves.Scale, (0, 1.25f), (1, size), (1.9f, size), (2.3f, 1), (2.9f, .5f)),
                new() { Child = name, Moves = Moves.Picture, Keys = [new() { Picture = Counted(number, flies) }, new() { Time = 2.3f, Picture = Counted(number, "sleeps") }] },
            ],
        };
    }
}
