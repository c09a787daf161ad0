/*
 * Builds two seaside scenes as trees of nodes: in V3 the player picks the adverb that fits a
 * sentence, in V4 two tapped pieces make an adverb. Each question carries a picture and what
 * happens in it once the answer is found, and an Instead names the piece of the picture that gives
 * way to new ones. V3 hands all its pages to AskOnPages in one call, while V4 lets TapOnBoard
 * build a board first and then reworks the cards it made. The small helpers and Foot belong to the
 * whole partial class, and the class's later scenes use Foot and Seen as well.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The dancers have a day off at the sea. Snail is on her way there.
public sealed partial class C9_L24
{
    /// <summary>
    /// The y that friends on the ground share, so that one who takes another's place stands on the
    /// same line. Bear in the evening sea is put at -560 instead, 160 lower, to stand deep behind
    /// Sea(-200).
    /// </summary>
    const float Foot = -400;

    /// <summary>
    /// Keeps zoom 1.3 and height 60 for every place. Seen works its height out as 60 * zoom - 30
    /// instead, which gives 48 at zoom 1.3 and 66 at 1.6, so the two don't frame a place quite
    /// alike.
    /// </summary>
    static Node At(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 60, with);

    // From near by, at any hour.
    static Node Seen(Place place, Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, x, 60 * zoom - 30, with);

    /// <summary>
    /// Takes the water's upper edge, not its middle: 300 is half of the height 600. Sea(-560)
    /// therefore has its middle at -860. Moves takes a middle, so moving that sea to -480 brings
    /// its edge up to -180.
    /// </summary>
    static Node Sea(float top) => Flat("water", 0, top - 300, 2000, 600, "#2F9BE8E8", 0);

    /// <summary>
    /// Boxes and pictures count y upwards, but the paths in Cut count it downwards, so signs differ
    /// for parts that touch. A side tower has its middle at 112 and is 204 high, so it ends at 214,
    /// and its roof starts at -212 in the path, which is 212 here: they overlap by 2. Change a
    /// tower and its roof path must follow. Sized comes last and enlarges the finished castle as a
    /// whole.
    /// </summary>
    static Node Built(float x, float y)
    {
        // Its x and y are offsets inside the castle and hide Built's own, which say where the
        // castle stands.
        static Node Sand(float x, float y, float width, float height) => Box(x, y, width, height, 12, "#F9DC98", "#DFAE5B");
        return Group("sandcastle", x, y, 0, 0,
            Oval(0, 10, 420, 60, "#F3D28B", "#D9A856"),
            Sand(0, 170, 112, 210), Sand(0, 84, 236, 148), Sand(-104, 112, 84, 204), Sand(104, 112, 84, 204),
            Cut("M -152 -212 L -104 -310 L -56 -212 Z", 14, "#FBE3A8", "#E3B566"), Cut("M 56 -212 L 104 -310 L 152 -212 Z", 14, "#FBE3A8", "#E3B566"),
            Cut("M -34 -14 L -34 -74 Q -34 -112 0 -112 Q 34 -112 34 -74 L 34 -14 Z", 6, "#A8743A", "#7F5326"),
            Pic("🐚", -66, 130, 50), Pic("🐚", 66, 130, 50), Pic("🚩", 20, 320, 110)).Sized(1.6f);
    }

    /// <summary>
    /// Each ToRead takes the sentence with the right word in brackets, the wrong words as one
    /// comma-separated string, the sentence that follows, the page, and then whatever pieces happen
    /// on it. The bracketed word comes back in the following sentence, so a change of answer means
    /// changing both.
    /// </summary>
    public Node V3()
    {
        // Pieces that an Instead points to need a name, because the page and the Instead must hold
        // the very same node; a second Friend with equal values would not be the one on the page.
        // The crab and the listening mouse are named too, but nothing replaces them.
        Node castle = Built(-130, -380), builder = Friend("mouse", -640, Pose.Cheer, 1.3f, Foot), jun = Friend("jun", -560, Pose.Kneel, 1.5f, Foot), jelly = Pic("🪼", -60, -230, 400),
            owl = Friend("owl", -520, Pose.Ears, 1.5f, Foot, wears: "👒"), gull = Pic("seagull", 80, -130, 620), bear = Friend("bear", -160, Pose.Head, 1.5f, -560), fox = Friend("fox", -200, Pose.Swim, 1.25f, -90).Feels(Feeling.Scared).Floating(),
            listens = Friend("mouse", -360, Pose.Listen, 2.1f, Foot), snail = Friend("snail", -60, size: 1.9f, y: Foot),
            racer = Friend("snail", 30, size: 1.35f, y: Foot).FacingRight(), crab = Pic("🦀", -560, -170, 520);
        // What comes after an Instead starts where the old piece was, so that nothing jumps. Racer
        // moves to x 80, and the cheering Snail begins at 80 and goes on to 300. The new castle
        // begins at the old one's -130, -380 and sinks to -640 while the water rises.
        return AskOnPages(Place.Beach, "panda",
            ToRead("Here comes the sea! Save your castle [quickly]!", "slowly, happily", "The wave comes quickly. Goodbye, castle!", At(new(Place.Beach), builder, castle),
                new Instead { of = castle }, new Instead { of = builder }, Built(-130, -380).Moves(-130, -640, .3f, .8f), Friend("mouse", -640, Pose.Head, 1.3f, Foot).Feels(Feeling.Surprised),
                Sea(-560).Moves(0, -480, .1f, .6f)),
            ToRead("One, two, three, go! The crab walks very [slowly].", "loudly, quickly", "The crab walks slowly. Look, Snail is faster!",
                View(new(Place.Island), 1.7f, 300, 120, Stroke("M -960 250 Q -300 215 430 250", 14, "#FFFFFFC0"), Pic("🏁", 330, 130, 360).Floating(), crab.Moves(-530, -170, .2f, 6), Pic("💨", -270, -280, 230).Floating(), racer.Moves(80, Foot, .2f, 4)),
                new Instead { of = racer }, Friend("snail", 80, Pose.Cheer, 1.35f, Foot).FacingRight().Moves(300, Foot, .1f, .6f), Friend("mouse", -160, Pose.Cheer, 1.2f, Foot).Comes(.6f)),
            ToRead("The jellyfish wants to go home. Carry it [carefully]!", "badly, loudly", "Jun carries the jellyfish home carefully.", View(new(Place.Sea, Mood.Rain), 1.5f, -300, 90, jun, jelly),
                new Instead { of = jun }, new Instead { of = jelly }, Friend("jun", -560, Pose.Hold, 1.5f, Foot, "🪼").Walks(20, .2f), Sea(-420)),
            ToRead("What's so funny? The seagull is laughing so [loudly]!", "quietly, carefully", "The seagull laughs loudly. She likes Owl's hat.", View(new(Place.ShipDeck), 1.3f, 200, 60, owl, gull.Wobbles(10, .2f).Wobbles(10, 1), Text("HA! HA!", 140, 60, 330, 700, color: "#E5484D", weight: 800)),
                new Instead { of = owl }, new Instead { of = gull }, Friend("owl", -520, Pose.Head, 1.5f, Foot).Feels(Feeling.Surprised), Pic("seagull", 80, -130, 620), Pic("👒", 0, 190, 330).Floating()),
            ToRead("The sea is warm today. Everybody jumps in [happily].", "badly, slowly", "The fish jump happily over Bear.", At(new(Place.Island, Mood.Evening), bear, Sea(-200)),
                new Instead { of = bear }, Friend("bear", -160, Pose.Cheer, 1.5f, -560).Feels(Feeling.Laughs), Sea(-200),
                Pic("🐟", -760, -300, 330).Floating().Moves(-560, 300, .1f, .6f).Turns(-20, .1f, .6f),
                Pic("🐠", 400, -300, 300).Floating().Moves(270, 330, .4f, .6f).Turns(20, .4f, .6f), Pic("💦", -700, 0, 260).Floating().Comes(.5f),
                Pic("💦", 330, 0, 260).Floating().Comes(.8f)),
            ToRead("Help! Fox has jumped in, too. But he swims so [badly]!", "beautifully, quickly", "Fox swims badly, but he rides very well.", View(new(Place.UnderSea), 1.3f, 0, 40, fox.Wobbles(16, .2f).Wobbles(16, 1), Pic("🫧", -560, 200, 330).Floating(), Pic("🐠", 330, -250, 300).Floating().Bobs(0, 40, .3f), Pic("🐟", -700, -230, 260).Floating().Bobs(0, 40, .7f)),
                new Instead { of = fox }, AsOne(Pic("🐢", -160, -90, 860).Floating(), Friend("fox", 0, Pose.SitOnTheGround, 1, -160).Feels(Feeling.Happy).Floating()).Moves(-60, 40, .2f, 2.5f)),
            ToRead("Shh! Something is singing, very [quietly].", "loudly, happily", "The shell sings quietly. It knows the sea.", View(new(Place.Beach, Mood.Night), 1.6f, -200, 80, Pic("🌕", 330, 330, 200).Floating(), listens, Pic(Dyed("🐚", "#FFB08A"), 20, 160, 330).Floating().Mirrored(), Pic("🎵", 230, 300, 110).Floating()),
                Pic("🦀", 60, 250, 300).Floating().Comes(.3f), Pic("🎵", 400, 100, 160).Floating().Comes(.6f)),
            ToRead("The last dance is for Snail. She dances [beautifully].", "badly, carefully", "Snail is here! She dances beautifully with the sun.", View(new(Place.Sea, Mood.Evening), 1.5f, 0, 60, Pic("🌞", -560, 190, 460).Floating(), snail.Turns(-10, .2f, 1).Turns(6, 1.3f, 1), AsOne(SideBySide(5, 220).Select((x, i) => Pic("🌹", x - 180, 560, 180).Floating().Turned(i * 40).Moves(x - 180, -330 + i % 2 * 30, .2f + i * .15f, .8f)))),
                new Instead { of = snail }, Friend("snail", -60, size: 1.9f, y: Foot).FacingRight().Turns(-16, .2f, 1.2f), Friend("mouse", -680, Pose.Clap, 1.3f, Foot).Comes(.2f), Pic("🎵", 330, 330, 190).Floating().Comes(.9f)));
    }

    // Two pieces make a word, and then it happens. They hang at the right, so everybody plays at the left.
    public Node V4()
    {
        // As in V3, a piece that gives way is named so that page and Instead share one node. The
        // two lions are separate nodes, because one only sleeps through the hat story and the
        // other is replaced by a shouting one.
        Node hat = Pic("👒", -300, -20, 290).Floating(), treat = Pic("🍦", 60, -190, 420), rabbit = Friend("rabbit", -540, Pose.Stand, 1.3f, Foot), cone = Pic("🍦", -60, -130, 560),
            thief = Friend("mouse", -790, Pose.Hush, 1.2f, Foot), asleep = Friend(Lion, -280, Pose.Sleep, 1.15f, Foot),
            wakes = Friend(Lion, -240, Pose.Sleep, 1.15f, Foot), rows = Friend("fox", -300, Pose.Row, 1.35f, Foot), bucket = Friend("panda", -300, Pose.Hold, 1.45f, Foot, "🪣"), pip = Friend("pip", -380, Pose.Stand, 1.7f, Foot);
        (string[] Pieces, string Asked, string Said, Node Page)[] words =
        [
            (["quick", "ly"], "Rabbit is quick. How does she run?", "Quickly! Rabbit gets the ice cream.", Seen(Place.Beach, Mood.Day, 1.3f, 0, Friend("snail", -230, size: .9f, y: Foot).FacingRight(), treat, rabbit,
                TypedScenes.Then(new Instead { of = rabbit }, new Instead { of = treat }, Friend("rabbit", 160, Pose.Eat, 1.3f, Foot, "🍦").Feels(Feeling.Happy), Pic("💨", -480, -250, 330).Floating().Comes(.3f)))),
            (["slow", "ly"], "Snail is slow. How does she walk?", "Slowly! Snail gets the puddle.", Seen(Place.Island, Mood.Day, 1.5f, 200, Pic("☀️", 0, 330, 300).Floating(), cone, Friend("snail", -660, size: 1.4f, y: Foot).FacingRight(),
                TypedScenes.Then(new Instead { of = cone }, Pic("🍦", -60, -130, 560).Grows(.3f, .1f, 1.2f).Moves(-60, -360, .1f, 1.2f), Oval(-60, -390, 640, 90, "#FFF6E2", "#F3DDB8").Comes(.6f)))),
            (["quiet", "ly"], "Shh! Mouse is quiet. How does he walk?", "Quietly! Mouse only needs his hat.", Seen(Place.ShipDeck, Mood.Day, 1.3f, 0, asleep, hat, thief,
                TypedScenes.Then(new Instead { of = thief }, new Instead { of = hat }, Friend("mouse", -790, Pose.Hold, 1.2f, Foot, "👒").Feels(Feeling.Happy)))),
            (["loud", "ly"], "Lion is loud. How does he shout?", "Loudly! Lion wants his hat back.", Seen(Place.ShipDeck, Mood.Evening, 1.4f, -200, wakes, Friend("mouse", -790, Pose.Stand, 1.2f, Foot, wears: "👒"),
                TypedScenes.Then(new Instead { of = wakes }, Friend(Lion, -60, Pose.Shout, 1.45f, Foot), Pic("🪣", 560, -300, 260).Turns(-100, .2f, .4f)))),
            (["bad", "ly"], "Fox is a bad sailor. How does he row?", "Badly! Fox rows round and round.", Seen(Place.Sea, Mood.Rain, 1.2f, 0, Sea(-200), rows,
                TypedScenes.Then(new Instead { of = rows }, Friend("fox", -300, Pose.Row, 1.35f, Foot).Wobbles(12, .1f).Wobbles(12, .9f), Pic("💫", -300, 330, 230).Floating()))),
            (["careful", "ly"], "Panda is careful. How does Panda walk?", "Carefully! Somebody lives in this bucket.", Seen(Place.Beach, Mood.Evening, 1.6f, 300, bucket,
                TypedScenes.Then(Pic("🦀", -300, 0, 330).Floating().Comes(.1f)))),
            (["beautiful", "ly"], "This song is beautiful. How does the whale sing?", "Beautifully! The whale sings for Snail.", Seen(Place.Sea, Mood.Night, 1.3f, 0, Pic("🌕", -480, 400, 200).Floating(), Pic("🐋", -240, 0, 760), Sea(-200), Friend("snail", -760, size: 1, y: Foot).FacingRight(),
                TypedScenes.Then(Pic("🎶", 420, 260, 330).Floating().Comes(.1f), Pic("💦", -200, 390, 300).Floating().Comes(.4f)))),
            (["happi", "ly"], "Pip is happy. How does Pip jump?", "Happily! The y turns into an i.", Seen(Place.CampSite, Mood.Night, 1.3f, 0, pip, Friend("snail", 60, size: 1.2f, y: Foot),
                TypedScenes.Then(new Instead { of = pip }, Friend("pip", -380, Pose.Jump, 1.4f, Foot)))),
        ];
        // Kept in a variable because TapOnBoard fills its fields, and the lines below read them
        // with no null check: they have to stay after that call.
        var part = new C9_L24_V4();
        // Ten pieces for 5 times 2 places. "ly" is there once and serves all eight words, and
        // "happy" is the one piece that belongs to no word, since only "happi" and "ly" make the
        // last one. The shell is just a picture to start with; the loop below gives each card its
        // real page.
        var scene = TapOnBoard(part, "🐥", 5, 2, ["ly", "quick", "slow", "quiet", "loud", "bad", "careful", "beautiful", "happi", "happy"], [.. words.Select(w => (w.Pieces, (Sprite)"🐚", w.Said))]);
        // The pieces are wide enough for the longest one, so that all are printed alike.
        (part.s_parent!.Position, part.s_parent.Size) = (new(560, 165), new(960, 1250));
        (part.m_ship!.Scale, part.counterTargetPos!.Position) = (new(.5f), new(-800, 280));
        part.m_outlineBtn!["text"].Get<Label>()!.FontSize = 60;
        part.m_outlineBtn["text"].Size = new(-28, 0);
        // Takes away only the first child that has an Actor. First throws if there is none, so the
        // scene must come with one.
        scene.Children.First(child => child.Get<Actor>() is not null).Destroy();
        // Pairs by position: the first word gets the first card in part.data. Zip stops at the
        // shorter list without a word, so a missing card would leave its word without a page.
        foreach (var (word, card) in words.Zip(part.data.Select(d => d.obj!)))
        {
            (card.Position, card.Size) = (Vector2.Zero, new(World.Width, World.Height));
            card.Remove(card.Get<Springy>()!);
            // Has to happen before the photo is added below, or the last child could be the photo
            // itself.
            card.Children[^1].Destroy();
            // The question goes in here, while the sentence for the right answer already went to
            // TapOnBoard as Said.
            card.Add(new HappensWhenSpelled { Asked = word.Asked });
            card.Add(Photo(word.Page, 0, 0, World.Width));
            // Puts the full-size card first among its siblings instead of last, so it doesn't come
            // after the board's pieces.
            card.Index = 0;
        }
        return scene;
    }
}
