/*
 * Builds a walk through street and park, and a quiz, each by filling a part with data and wrapping
 * it in a scene. V4 gives its part one item for each thing, and the part shows an item by counting
 * from the section number, so lines, items and pages must keep the same order. V5 first fills the
 * questions with names as answers; then Numbered turns those names into numbers and ties each
 * thing's tap to ClickItem. The small methods before V4 draw signs, lights and frogs for both
 * scenes, and Thing makes what can be tapped in the quiz.
 */
namespace Kestova.Camps;

// The green light is a frog. Wherever something says "go", it jumps.
public sealed partial class C3_L15
{
    /// <summary>
    /// The ground that feet, poles and lights stand on. V1 to V3 often write -430 as a number, so a
    /// change here alone would pull the pictures apart.
    /// </summary>
    const float Kerb = -430;

    /// <summary>
    /// Takes y before size, while Friend takes size before y. Both are floats, so the compiler
    /// won't notice a mix-up.
    /// </summary>
    static Node Frog(float x, float y, float size, Pose pose = Pose.Laugh) => Friend("🐾🐸", x, pose, size, y).Floating();

    /// <summary>
    /// The top of the leap is halfway across and 200 above the higher end. From (480, -430) to
    /// (700, -170) it goes through (590, 30). It rises from .2 to .5 and lands at .8.
    /// </summary>
    static Node Jumps(float x, float y, float toX, float toY, float size = .7f) => Frog(x, y, size, Pose.Jump).Moves((x + toX) / 2, Math.Max(y, toY) + 200, .2f, .3f).Moves(toX, toY, .5f, .3f);

    /// <summary>
    /// Pole and sign overlap at any size, as both grow from Kerb. At 520 the pole ends at 12 and
    /// the sign begins at -144.
    /// </summary>
    static Node StopSign(float x, float size) => AsOne(Box(x, Kerb + size * .4f, 34, size * .9f, 12, "#C3CCDB", "#8191AD"), Pic(stopSign, x, Kerb + size * 1.05f, size));

    /// <summary>
    /// A radius of half the size makes the plate a circle. The picture sits at 0, 0 because it
    /// counts from the middle of the group, and at size 100 its 62 fit between borders of 7.
    /// </summary>
    static Node Round(Sprite picture, Color colour, float x, float size) => AsOne(Box(x, Kerb + size * .4f, 30, size * .9f, 12, "#C3CCDB", "#8191AD"),
        Group("sign", x, Kerb + size * 1.05f, size, size, new Shape { Color = Color.White, Radius = size / 2, Border = size * .07f, BorderColor = colour, Touchable = false }, Pic(picture, 0, 0, size * .62f)));

    /// <summary>
    /// Kerb can be the default only because it is a constant; V3 gives -360 instead.
    /// </summary>
    static Node SnailInHelmet(float x, float size, Pose pose, float y = Kerb) => Friend("🐌", x, pose, size, y, wears: helmet);

    /// <summary>
    /// The lamps change at 3.2, to leave time for the words about red, and the frog leaps at 3.3.
    /// Jumps won't do here, since it always starts at .2.
    /// </summary>
    static Node TheLight() => View(Place.Street, Mood.Day, 1.5f, 0, 50, Light("red", 0, 900, Kerb).Leaves(3.2f), Light("green", 0, 900, Kerb).Appears(3.2f), Friend("pip", -500, Pose.PointUp, 1.2f, Kerb),
        Frog(330, Kerb, .7f, Pose.Jump).Moves(490, Kerb + 260, 3.3f, .3f).Moves(640, Kerb + 60, 3.6f, .3f));

    // Each line has the whole street, or the whole park.
    public Node V4()
    {
        (string Line, Node Page)[] street =
        [
            ("Here is the traffic light. Red: stop! Green: go!", TheLight()),
            ("Look, a red sign! We must stop here.", View(Place.Street, Mood.Day, 1.4f, 200, 50, StopSign(200, 520), Friend("pip", -430, Pose.Refuse, 1.3f, Kerb), Friend("🐌", 700, Pose.Stand, .8f, Kerb))),
            ("The bus can wait for us.", View(Place.Street, Mood.Day, 1.6f, -100, 50, Pic("🚌", 430, -40, 900), Friend("pip", -600, Pose.Run, 1.1f, Kerb).AtIt(), Friend("mouse", -220, Pose.Run, 1, Kerb).AtIt())),
            ("Whoosh! Not so fast, car!", View(Place.Street, Mood.Day, 1.5f, 100, 50, Friend("pip", -560, Pose.Head, 1.1f, Kerb).Feels(Feeling.Surprised),
                Pic("💨", -260, 60, 430).Mirrored().Comes(.4f), Pic(fast, 330, -130, 860).Moves(-1500, -130, .1f, .6f).Moves(1500, -130, .7f, .02f).Moves(330, -130, .75f, .4f).Sounds("fx:whoosh", .1f))),
            ("I want to ride my bike.", View(Place.Street, Mood.Evening, 1.4f, 0, 50, Friend("pip", -330, Pose.Explain, 1.3f, Kerb).FacingRight().Feels(Feeling.Proud), Pic("🚲", 290, -150, 640), Frog(-760, Kerb, .7f))),
            ("But first I need my helmet.", View(Place.Street, Mood.Evening, 1.8f, 0, 50, Friend("pip", -160, Pose.Head, 1.5f, Kerb, wears: helmet).Feels(Feeling.Proud), SnailInHelmet(480, 1.1f, Pose.Cheer))),
        ];
        (string Line, Node Page)[] park =
        [
            ("The dog is fast. Run, dog, run!", View(Place.Park, Mood.Day, 1.5f, 0, 50, Friend("🐕", 330, Pose.Run, 1.5f, Kerb).AtIt().Moves(-160, Kerb, .2f, 1.4f))),
            ("The snail isn't fast. It has lots of time.", View(Place.Park, Mood.Day, 1.7f, 200, 50, Friend("🐌", 0, Pose.Sleep, 1.8f, Kerb), Pic("☕", 560, -300, 230), Pic("🦋", 230, 260, 170).Moves(60, 200, .3f, 3))),
            ("Stop the ball!", View(Place.Park, Mood.Day, 1.4f, -100, 50, Pic("⚽", -600, -100, 300).Moves(60, 60, .1f, .5f).Leaves(.6f), Friend("mouse", 200, Pose.Catch, 1.5f, Kerb, "⚽"))),
            ("The duck can walk, and it can swim.", View(Place.River, Mood.Day, 1.5f, 0, 50, Flat("water", 0, -420, 1960, 420, "#5CC4F0", 0), Friend("🦆", -200, Pose.Stand, 1.4f, -330).Moves(160, -330, .2f, 2.5f), Frog(640, -250, .7f))),
            ("I can ride my scooter here.",
                View(Place.Park, Mood.Evening, 1.5f, 100, 50, AsOne(Friend("pip", 20, Pose.Point, 1.05f, Kerb + 85).Feels(Feeling.Laughs), Pic("🛴", -60, -190, 560)).Bobs(-80, 30, .2f, .4f).Bobs(-80, 30, 1.1f, .4f))),
            ("Ice cream! Bear can't wait!", View(Place.Park, Mood.Evening, 1.6f, 0, 50, Friend("bear", -330, Pose.Eat, 1.4f, Kerb, "🍦").Feels(Feeling.Yummy), Pic("🍦", 380, -60, 760))),
        ];
        // The street has six lines, so section 6 leads to the park, 7 to 12 are the park, and 13
        // is the goodbye. ItemOf has that 13 as a constant: street and park together must stay
        // twelve lines, or Alone must change too.
        var part = new C3_L15_V4 { intersectionNo = street.Length };
        Tell(part,
        [
            .. street.Select(t => t.Line),
            "Green! Now we can go to the park.",
            .. park.Select(t => t.Line),
            "What a nice day! Go home now, and look left and right!",
        ]);
        // Its page is what lights up for a thing.
        part.itemsList = [.. street.Concat(park).Select(t => new Node("item") { With = { Later("right", t.Page) } }.Fill())];
        // The panels are put into the part while the scene is built, since BeginSection switches
        // between them. The items are cut at the same place as the lines, so each lies in just one
        // panel.
        return Scene(part,
            part.firstPanel = new Node("street") { With = { TheLight(), part.itemsList[..street.Length] } }.Fill(),
            part.secondPanel = Later(new Node("park")
            {
                With =
            {
                new Node("ways")
                {
                    // One page for each of the 14 lines. The empty ones only keep the count, so
                    // that the crossing is number 6 and the goodbye number 13, the two sections
                    // for which ItemOf gives no item.
                    With =
                    {
                        new PagesOfLines(),
                        street.Select(_ => AsOne()),
                        // It lies on the other side of the road.
                        View(Place.Park, Mood.Evening, 1.3f, 0, 214, Crossing(60, Mood.Evening), Light("green", -460, 760, Kerb), Friend("pip", -60, Pose.Walk, 1, Kerb + 20).FacingRight(), Friend("mouse", 210, Pose.Walk, .95f, Kerb + 90).FacingRight(), Jumps(480, Kerb, 700, -170)),
                        park.Select(_ => AsOne()),
                        // They do it well.
                        View(Place.Street, Mood.Evening, 1.5f, -100, 50, Friend("pip", -260, Pose.UseATelescope, 1.3f, Kerb).Mirrored(), Friend("mouse", 330, Pose.UseATelescope, 1.3f, Kerb).FacingRight(), Frog(40, Kerb, .6f)),
                    },
                }.Fill(),
                part.itemsList[street.Length..],
            }
            }.Fill()));
    }

    /// <summary>
    /// The name picks the picture and is also what an answer must match. Without anything in found,
    /// the thing looks the same when it is right.
    /// </summary>
    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> found)
    {
        var y = Kerb + size * .47f;
        Node Looks() => name switch
        {
            "light" => Light("red", x, size * 1.5f, Kerb),
            "green light" => Light("green", x, size * 1.5f, Kerb),
            "stop" => StopSign(x, size * .75f),
            "wait" => Round(Wait, Color.Red, x, size * .75f),
            "green" => Round("🟢", Color.Green, x, size * .75f),
            "police" => Friend("👮🏻", x, Pose.Stand, size / 420, Kerb),
            "👨🏻‍🍳" or "👨🏻‍🚒" => Friend(name, x, Pose.Stand, size / 420, Kerb),
            _ => Pic(name switch { "helmet" => helmet, "fast" => fast, "snail" => "🐌", "bell" => "🔔", "bike" => "🚲", "duck" => "🦆", _ => name }, x, y, size),
        };
        // These names must be the ones that Looks stands on Kerb. Their place to tap is 1.5 times
        // the size high and starts at the ground: a light of 560 gets 840, from -430 to 410.
        var isTall = name is "light" or "green light" or "stop" or "wait" or "green" or "police" or "👨🏻‍🍳" or "👨🏻‍🚒";
        return Spot(name, x, isTall ? Kerb + size * .75f : y, size * .95f, size * (isTall ? 1.5f : .95f), Looks(), found.Any() ? found : [Looks()]);
    }

    // All things on these pages, numbered as the part asks for them.
    static Node[] Numbered(IReadOnlyList<Question> questions, IReadOnlyList<Node> pages, Action<int> tapped)
    {
        // Only direct children of a page count, so a Thing inside a group would get no number. The
        // count runs on over the pages: the first has 0 to 2, the second 3 to 5.
        Node[] things = [.. pages.SelectMany(page => page.Children).Where(piece => piece.Child("wrong") is not null)];
        // The name is looked up on the question's own page, because "helmet" is there twice, as 1
        // and as 4. ClickItem parses the number later. A name that is missing on the page makes
        // First throw, and so would a second run, when the names are already numbers.
        foreach (var (question, page) in questions.Zip(pages))
            if (question._answer != "") question._answer = $"{Array.IndexOf(things, page.Children.First(piece => piece.Name == question._answer))}";
        // The number given to the tap is also the place in this array, which becomes itemsList;
        // sorting it afterwards would light up the wrong thing.
        return [.. things.Select((thing, i) => thing.Calls(tapped, i))];
    }

    public Node V5()
    {
        // Kept in a variable because the page and the Instead must mean the same node.
        Node sad = Friend("fox", -640, Pose.RideABike, 1, Kerb).FacingRight().Feels(Feeling.Sad);
        (string Line, string Answer, string Why, string Hint, Node Page)[] questions =
        [
            ("<by=fox>I want to ride my bike. What do I need?", "helmet", "Yes! A helmet keeps your head safe.", "No. That's too soft.", View(Place.Hills, Mood.Day, 1.4f, 0, 50, sad, Thing("woolly-hat", -160, 400),
                Thing("helmet", 290, 420, new Instead { of = sad }, Friend("fox", 270, Pose.RideABike, 1.1f, Kerb, wears: helmet).Feels(Feeling.Laughs), Frog(-600, Kerb, .8f)), Thing("cooks-hat", 740, 400))),
            ("Can we go, or must we wait? What tells us?", "light", "Yes! Red says stop, and green says go.", "No. It's red, yellow and green.", View(Place.Street, Mood.Day, 1.4f, 100, 50, Thing("bike", -560, 480), Thing("helmet", 620, 400),
                Thing("light", 20, 560, Light("red", 20, 840, Kerb).Leaves(.8f), Light("green", 20, 840, Kerb).Appears(.8f), Jumps(330, Kerb, 480, Kerb)))),
            ("What is very fast?", "fast", "Yes! Zoom! Wait, and let it go past.", "No. It has four wheels.", View(Place.Street, Mood.Evening, 1.5f, 0, 50, Thing("bike", -600, 460), Thing("🛴", 640, 430),
                Thing("fast", 20, 560, Pic(fast, 20, -130, 700).Moves(-1500, -130, 0, .6f).Moves(1500, -130, .6f, .02f).Moves(20, -130, .65f, .4f).Sounds("fx:whoosh", 0), Pic("💫", -600, 60, 260).Comes(.5f)))),
            ("Who can stop all the cars?", "police", "Yes! Cars must stop when he says so.", "No. He has a blue hat.", View(Place.Street, Mood.Day, 1.4f, -100, 50, Thing("👨🏻‍🍳", -600, 400), Thing("👨🏻‍🚒", 640, 400),
                Thing("police", 0, 400, Landscape(Place.Street, 1.4f, -100, 50), Pic("🚗", 640, -100, 640), Pic("🚕", -640, -100, 640), Friend("👮🏻", 0, Pose.Refuse, 1.15f, Kerb)))),
            ("Who isn't fast at all?", "snail", "Yes! The snail is slow. It has lots of time.", "No. It has its house on its back.", View(Place.Park, Mood.Day, 1.5f, 0, 50, Thing("🐕", -580, 460), Thing("🐇", 640, 430),
                Thing("snail", 40, 430, Friend("🐌", 40, Pose.Sleep, 1.4f, Kerb)))),
            ("Ding, ding! What is it?", "bell", "Yes! It's the bell. Here comes a bike!", "No. Listen: Ding, ding!", View(Place.Street, Mood.Evening, 1.4f, 0, 50, Thing("🚗", -580, 420), Thing("🚌", 660, 420),
                Thing("bell", 40, 330, Friend("mouse", 330, Pose.RideABike, 1.3f, Kerb).Moves(60, Kerb, .1f, 1.2f),
                    Pic("🔔", 150, -100, 170).Moves(-120, -100, .1f, 1.2f).Wobbles(25, .2f).Wobbles(25, 1), Pic("🎶", -260, 130, 200).Comes(1)))),
        ];
        var part = new C3_L15_V5 { wrongSign = WrongSign(200) };
        // The list is built at once, since Numbered changes these very questions. Why is heard
        // after the right tap, and Hint after either wrong one, so it must suit both.
        part.problems = [.. questions.Select(q => new Question
        {
            _questionText = q.Line,
            _questionAudio = Spoken(q.Line),
            _answer = q.Answer,
            _extraQuestion = q.Why,
            _extraAudio = Spoken(q.Why),
            _wrongDescription = q.Hint,
            _wrongAudio = Spoken(q.Hint),
        })];
        Node[] pages = [.. questions.Select(q => q.Page)];
        // Uses the names from the rows, which stay names when Numbered changes the questions.
        Deal(questions.Select(q => new QuestionPage(q.Line, q.Answer, q.Page)));
        // Needs the problems filled and the pages in the same order, as the two are paired by
        // place.
        part.itemsList = Numbered(part.problems, pages, part.ClickItem);
        return On(Place.Hills, Scene(part, WithEachQuestion(pages).Fill(), part.wrongSign));
    }
}
