/*
 * Builds a quiz in which a thing has to be dragged to what somebody needs, and the picture of the
 * lack then gives way to one of the thing at work. V8 writes it all in one table, asked, and
 * derives the problems, the marks and both sets of pictures from it, so they share one order. The
 * five places for the uses lie on the same spot; OneForEachQuestion, set in the group beside them,
 * reads the quiz's current question and leaves only the fitting place active.
 */
namespace Kestova.Camps;

/// <summary>Of the places that it holds, only the one that the question is about is there.</summary>
public sealed class OneForEachQuestion : Component
{
    /// <summary>
    /// The state is read afresh here and not kept, so a change of question needs no message to this
    /// component. Running it again on the same question sets the same values.
    /// </summary>
    protected override void OnFrame()
    {
        // The pattern fails both when there is no quiz above this node and when the question
        // number is below zero; past the last problem the second test stops it. In these cases the
        // places stay as they were. Only after both tests may number be used as an index.
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 and var number } quiz || number >= quiz.problems.Length) return;
        // An answer is a thing, a comma and a use. For "horse,we travel" the place "we travel"
        // stays and the other four go. This works because the use comes last and no use is the
        // ending of another, which a new use must respect.
        foreach (var place in Node.Children) place.Active = quiz.problems[number]._answer.EndsWith(place.Name, StringComparison.Ordinal);
    }
}

// Somebody lacks a thing, and when it is brought one sees it at work.
public sealed partial class C8_L12
{
    /// <summary>
    /// The names tie the three tables together, so a thing or use must be spelled alike in all of
    /// them. Each of the ten things is asked for once and each of the five uses twice: first by an
    /// old thing, then, five rows later, by a newer one, as with horse and plane.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            // In this order no horse lies in a living room, and nothing beside what does the same.
            ("candle", "🕯️"), ("plane", "✈️"), ("horse", "🐎"), ("headphones", "🎧"), ("computer", PictureOf("computer")),
            ("bell", "🔔"), ("lamp", "lamp"), ("violin", "🎻"), ("telephone", OffTheHook), ("mobile", "📱"),
        ];
        (string Name, Sprite Picture)[] uses = [("we talk", Talk), ("we travel", "🧳"), ("we see at night", AtNight), ("we listen to music", "🎶"), ("we get the news", "📰")];
        (string Line, string Thing, string Use, string Reply, Node Lacks, Node Then)[] asked =
        [
            ("Nobody had a car. What took them to town?", "horse", "we travel", "The horse, and it wanted a carrot.", Page(Place.Hills, Friend("grandpa", -480, Pose.Shrug, 1.1f, wears: "🎩")),
                Page(Place.Hills, Friend("grandpa", -100, Pose.RideAHorse, 1.05f), Pic("🥕", 620, -230, 260))),
            ("The cord was two metres long, and so was the talk.", "telephone", "we talk", "Hello? Yes. No! Really?", Page(Place.LivingRoom, OnThePhone(Friend(Girl, -480, Pose.Phone, 1.35f, holds: Receiver).Behind(Pic("round glasses", 0, 0, 0), .1f, .75f)), Curls(new(-540, 40), new(-40, -300))),
                Page(Place.LivingRoom, OnThePhone(Friend("grandma", -380, Pose.Phone, 1.15f, holds: Receiver)), Friend("🐈", 130, Pose.Sleep, .8f), Table(640, Ground, 360, 200), Pic(OffTheHook, 640, -30, 300), Curls(new(-420, 60), new(560, 20), 260, 36))),
            ("Blow, and it's dark again.", "candle", "we see at night", "And good night!", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("owl", -480, Pose.Read, 1.25f, wears: "nightcap")),
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("owl", -260, Pose.Read, 1.2f), Pic("🕯️", 360, -130, 430))),
            ("Ding, ding! A man had something to say.", "bell", "we get the news", "The king has a new hat!", Page(Place.Castle, Friend("dad", -650, Pose.Shout, .95f), Friend("🤴", -290, Pose.Ears, .9f)),
                Page(Place.Castle, Friend("dad", -260, Pose.Hold, 1.1f, holds: "🔔").Feels(Feeling.Laughs), Friend("🤴", 460, Pose.Shrug, .95f, wears: "👒"))),
            ("Grandpa played it, and the dog sang.", "violin", "we listen to music", "Wow-ow-ow!", Page(Place.LivingRoom, Friend("grandpa", -640, Pose.Shrug, 1.15f), Friend("🐕", -250, Pose.Sit, 1)),
                Page(Place.LivingRoom, Friend("grandpa", -300, Pose.PlayTheViolin, 1.15f), Friend("🐕", 380, Pose.Laugh, 1.2f))),
            ("Now it's above the clouds in ten minutes.", "plane", "we travel", "Look, our house is tiny!", Page(Place.Airport, Friend("pip", -480, Pose.PointUp, 1.4f).FacingRight()),
                Page(Place.Mountains, Pic("✈️", 0, 60, 700).Moves(-60, 110, .1f, 2), Scenic.Oval(0, -330, 760, 260, "#A4DA6E", "#6FB84C"), Pic("🏡", 0, -200, 130).Floating(), Pic("☁️", -640, -350, 760), Pic("☁️", 640, -350, 760))),
            ("It's in your pocket, and Grandma's face is in it.", "mobile", "we talk", "Hello, Grandma! Your nose is very big.", Page(Place.Street, Friend("pip", -480, Pose.Shrug, 1.4f)),
                Page(Place.Street, Friend("pip", -460, Pose.Wave, 1.3f), Scenic.Box(300, 10, 660, 770, 60, "#24406B", "#16294A"),
                    // She holds it much too near.
                    Group("screen", 300, 10, 600, 690, [new Mask { Radius = 30 }, Scenic.Box(0, 0, 600, 690, 0, "#FFE9C9", "#F4C9A0"), Friend("grandma", 0, Pose.Stand, 1.9f, -850).Floating().OnFace(Scenic.Oval(0, 0, 0, 0, "#FFC2A3", "#F0957A"), .16f, .34f)]))),
            ("Click! The monster is only a coat.", "lamp", "we see at night", "Phew! Hello, coat.", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("jun", -700, Pose.Eyes, 1.1f).Feels(Feeling.Scared), AsOne(ShadowOf("🧥", 520)).At(-300, -90), Pic("👀", -300, 60, 150)),
                Page(Place.Bedroom, Friend("jun", -460, Pose.Laugh, 1.1f), Pic("lamp", 0, -160, 360), Pic("🧥", 460, -40, 600))),
            ("It has a keyboard, and it knows today's weather.", "computer", "we get the news", "Rain! Where's my umbrella?", Page(Place.Room, Friend("mei", -480, Pose.Think, 1.25f), Pic("❓", -180, 320, 190)),
                Page(Place.Room, Pic(PictureOf("computer"), 250, -20, 880), Pic("🌧️", 280, 110, 330).Floating().Trembles(), Friend("mei", -560, Pose.Head, 1.15f).Feels(Feeling.Surprised))),
            ("You dance on the bus, and nobody knows why.", "headphones", "we listen to music", "La, la, la!", Page(Place.Bus, Friend("jun", -660, Pose.Dance, 1.15f), Friend("owl", -250, Pose.Stand, 1).Feels(Feeling.Surprised)),
                Page(Place.Bus, Friend("jun", -60, Pose.Dance, 1.2f).Behind(Pic(Headphones, 0, 0, 0), 0, 1.2f), Friend("owl", 560, Pose.Stand, 1.05f).Feels(Feeling.Surprised))),
        ];
        // The table's order becomes the order of the questions. The use has to stand after the
        // comma, since OneForEachQuestion looks at the end of the answer.
        var part = new C8_L12_V8 { problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},{a.Use}").Reply(a.Reply))] };
        // Three cards lie out at once, at x = 85, 420 and 755 for i = 0, 1 and 2.
        var cards = CardsToDrag(part, things, 390, i => new(85 + 335 * i, -168), atOnce: 3);
        // This comes after CardsToDrag, because it walks the items which that call has given to
        // the part.
        foreach (var thing in part.dragItemList)
        {
            // From the item one goes up to its card and down again by name to the image, so
            // renaming "face" or "Image" breaks this path.
            var look = thing.Parent!.AsThing()[0]["face"]["Image"];
            // Zooming alone would lift or sink the foot of the picture, so the shift holds the
            // point 250 below the middle in place. The horse at 1.3 would reach 325 down and is
            // raised by 75; at .85 it is 212.5, lowered by 37.5; at 1 nothing moves.
            var size = thing.Name switch { "horse" => 1.3f, "plane" or "candle" => 1, _ => .85f };
            (look.Zoom, look.Position) = (size, look.Position - new Vector2(0, 250 * (1 - size)));
        }
        // What somebody needs has one place there, and the question chooses it.
        PlacesFor(part, [.. uses.Select(u => Group(u.Name, 200, 205, 460, 380,
        [
            new Shape { Color = Color.Clear },
            Pic("💭", 0, 20, 560),
            Pic(u.Picture, 20, 50, 190),
            Panel("sign", 0, -130, 400, 84, "#FFF6E0", Text(u.Name, 46, 0, 0, 384, 80, weight: 800)),
            RightMark(460, 380),
            .. asked.Where(a => a.Use == u.Name).Select(a => Later(a.Thing, AsOne())),
        ]))]);
        // PlacesFor must have run, for the slots are read here. Each row of asked finds its slot
        // by use and in it the empty node named after its thing: "we travel", then "horse". These
        // marks and the Then pages keep the same order, so the first mark belongs to Grandpa on
        // the horse. First throws if a use has no slot.
        return WithCounter(On(Place.Market, Scene(part,
            WithEachQuestion(asked.Select(a => a.Lacks)).Fill(),
            Group("uses", 0, 0, 0, 0, [new OneForEachQuestion(), .. part.slotItemList]),
            cards,
            new Node("then") { With = { new PagesOfMarks { Marks = [.. asked.Select(a => part.slotItemList.First(slot => slot.Name == a.Use)[a.Thing])] }, asked.Select(a => Later(a.Then)) } }.Fill())), part,
            Page(Place.LivingRoom, OnThePhone(Friend("grandma", -380, Pose.Phone, 1.15f, holds: Receiver)), Friend("pip", 200, Pose.Eat, 1.3f, holds: "🍕"), Friend("fox", 640, Pose.Eat, 1.05f, holds: "🍕")))
            .Ends("grandma", "Ring, ring! One more pizza, please.");
    }
}
