namespace Kestova.Camps;

// Stars and planets sleep until they are counted. Then the tiny stars come down into Mouse's basket.
public sealed partial class C4_L19
{
    public Node V7()
    {
        (string Name, Sprite Asleep, Sprite Awake, float Size, float Below, (float X, float Y)[] Places, (float X, float Y)[] Lands)[] lights =
        [
            ("tiny star", SleepingStar, Star, 130, 1, [(-520, 330), (-170, 110), (200, 400), (560, 60), (880, 290)], [(-375, -190), (-300, -150), (-225, -195), (-340, -100), (-255, -95)]),
            ("big star", SleepingStar, Star, 330, 1, [(-330, 250), (390, 230), (740, -90)], []),
            ("tiny planet", SleepingPlanet, Planet, 150, 1, [(-90, 430), (650, 420), (-185, 10), (890, 110)], []),
            ("big planet", SleepingPlanet, Planet, 400, .8f, [(30, 220), (60, -130)], [(80, -190), (430, -170)]),
        ];
        const string line = "Look at the sky! Let's count.";
        var part = new C4_L19_V7
        {
            initStr = line,
            initClip = Spoken(line),
            countStrs = ["One!", "Two!", "Three!", "Four!", "Five!"],
            countClips = Spoken(["One!", "Two!", "Three!", "Four!", "Five!"]),
            answerCount = [5, 3, 4, 2],
            problems =
            [
                Ask("How many tiny stars are there? Tap them all!", "tiny star"),
                Ask("And how many big stars are there?", "big star"),
                Ask("How many tiny planets can you see?", "tiny planet"),
                Ask("Now tap the big planets!", "big planet"),
            ],
        };
        part.cards = [.. lights.SelectMany(l => l.Places.Select(_ => new Card { _identifier = l.Name }))];
        part.cardTransList = [.. lights.SelectMany((l, question) => l.Places.Zip(l.Lands is [] ? l.Places : l.Lands, (at, lands) =>
        {
            var size = Math.Max(150, l.Size * .75f);
            Node asleep = Pic(l.Asleep, 0, 0, l.Size), waits = AsOne(asleep);
            var (x, y) = (lands.X - at.X, lands.Y - at.Y);
            return Group(l.Name,
                at.X, at.Y, size, size, new Shape { Color = Color.Clear },
                waits,
                Later("right", AsOne(new Instead { of = asleep }, Pic("soft light", 0, 0, l.Size * 1.5f).Leaves(.8f), Pic(l.Awake, 0, 0, l.Size).Moves(x, y, .5f, .7f).Grows(l.Below, .5f, .7f).Sounds("fx:pop", 1.2f))),
                // Who came down stays below. Big stars and tiny planets fall asleep again, so that others are in the sky when the big planets are asked for.
                ComesWithAnswer.Of(question, new Instead { of = waits }, Pic(l.Lands is [] ? l.Asleep : l.Awake, x, y, l.Size * l.Below)),
                WrongSign(size * .6f));
        }))];
        return Scene(part,
            View(Place.Night, 1.6f, 0, -270,
                Friend("owl", -720, Pose.UseATelescope, 1.3f, -500).FacingRight(),
                Friend("mouse", -490, Pose.PointUp, .7f, -430).FacingRight()),
            // Fingers reach the tiny ones between the big ones.
            AsOne(part.cardTransList.OrderByDescending(light => light.Width)),
            Pic("🧺", -300, -270, 300),
            // So much noise wakes the moon.
            ComesWithAnswer.Of(3, Pic("🌝", 30, 230, 420).Wobbles(5, .5f)));
    }
}
