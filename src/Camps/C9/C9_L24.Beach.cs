using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The dancers have a day off at the sea. Snail is on her way there.
public sealed partial class C9_L24
{
    const float Foot = -400;

    static Node At(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 60, with);

    static Node Sea(float top) => Flat("water", 0, top - 300, 2000, 600, "#2F9BE8E8", 0);

    static Node Built(float x, float y)
    {
        static Node Sand(float x, float y, float width, float height) => Box(x, y, width, height, 12, "#F9DC98", "#DFAE5B");
        return Group("sandcastle", x, y, 0, 0,
            Oval(0, 10, 420, 60, "#F3D28B", "#D9A856"),
            Sand(0, 170, 112, 210), Sand(0, 84, 236, 148), Sand(-104, 112, 84, 204), Sand(104, 112, 84, 204),
            Cut("M -152 -212 L -104 -310 L -56 -212 Z", 14, "#FBE3A8", "#E3B566"), Cut("M 56 -212 L 104 -310 L 152 -212 Z", 14, "#FBE3A8", "#E3B566"),
            Cut("M -34 -14 L -34 -74 Q -34 -112 0 -112 Q 34 -112 34 -74 L 34 -14 Z", 6, "#A8743A", "#7F5326"),
            Pic("🐚", -66, 130, 50), Pic("🐚", 66, 130, 50), Pic("🚩", 20, 320, 110)).Sized(1.6f);
    }

    public Node V3()
    {
        Node castle = Built(-130, -380), builder = Friend("mouse", -640, Pose.Cheer, 1.3f, Foot), jun = Friend("jun", -560, Pose.Kneel, 1.4f, Foot), jelly = Pic("🪼", -130, -230, 330),
            owl = Friend("owl", -480, Pose.Ears, 1.4f, Foot, wears: "👒"), gull = Pic("seagull", 100, -150, 560), fox = Friend("fox", -160, Pose.Shout, 1.3f, -520).Feels(Feeling.Scared),
            listens = Friend("mouse", -300, Pose.Listen, 2, Foot), snail = Friend("snail", -60, size: 1.7f, y: Foot),
            racer = Friend("snail", 140, size: 1.1f, y: Foot).FacingRight(), crab = Pic("🦀", -480, -190, 430);
        return AskOnPages(Place.Beach, "panda",
            ToRead("Here comes the sea! Save your castle [quickly]!", "slowly, happily", "The wave comes quickly. Goodbye, castle!", At(new(Place.Beach), builder, castle),
                new Instead { of = castle }, new Instead { of = builder }, Built(-130, -380).Moves(-130, -640, .3f, .8f), Friend("mouse", -640, Pose.Head, 1.3f, Foot).Feels(Feeling.Surprised),
                Sea(-560).Moves(0, -480, .1f, .6f)),
            ToRead("One, two, three, go! The crab walks very [slowly].", "loudly, quickly", "The crab walks slowly. Look, Snail is faster!", At(new(Place.Beach), Box(0, -400, 2000, 260, 0, "#EE9468", "#CF6E45"), Box(0, -272, 2000, 14, 0, "#FFFFFF"), Box(0, -392, 2000, 10, 0, "#FFFFFF"), Pic("🏁", 270, 130, 260).Floating(), crab.Moves(-400, -190, .2f, 6), racer),
                new Instead { of = racer }, Friend("snail", 140, Pose.Cheer, 1.2f, Foot).FacingRight().Moves(330, Foot, .1f, .8f), Friend("mouse", -20, Pose.Hold, 1.2f, Foot, "🏆").Feels(Feeling.Happy)),
            ToRead("The jellyfish wants to go home. Carry it [carefully]!", "badly, loudly", "Jun carries the jellyfish home carefully.", At(new(Place.Beach), jun, jelly),
                new Instead { of = jun }, new Instead { of = jelly }, Friend("jun", -560, Pose.Hold, 1.4f, Foot, "🪼").Walks(60, .2f)),
            ToRead("What's so funny? The seagull is laughing so [loudly]!", "quietly, carefully", "The seagull laughs loudly. She likes Owl's hat.", At(new(Place.Beach), owl, gull.Wobbles(10, .2f).Wobbles(10, 1), Text("HA! HA!", 120, 60, 270, 600, color: "#E5484D", weight: 800)),
                new Instead { of = owl }, new Instead { of = gull }, Friend("owl", -480, Pose.Head, 1.4f, Foot).Feels(Feeling.Surprised), Pic("seagull", 100, -150, 560), Pic("👒", 30, 140, 280).Floating()),
            ToRead("The sea is warm today. Everybody jumps in [happily].", "badly, slowly", "The fish jump happily over Bear.", At(new(Place.Beach), Friend("bear", -160, Pose.Head, 1.3f, -560), Sea(-200)),
                Pic("🐟", -760, -300, 260).Floating().Moves(-470, 330, .1f, .6f).Turns(-20, .1f, .6f), Pic("🐠", 400, -300, 230).Floating().Moves(130, 360, .4f, .6f).Turns(20, .4f, .6f), Pic("💦", -640, 60, 230).Floating().Comes(.5f), Pic("💦", 330, 60, 230).Floating().Comes(.8f)),
            ToRead("Help! Fox has jumped in, too. But he swims so [badly]!", "beautifully, quickly", "Fox swims badly, but he floats very well.", At(new(Place.Beach), fox, Sea(-130)),
                new Instead { of = fox }, Pic("🛟", -160, -220, 640), Friend("fox", -160, Pose.Sit, 1.2f, -330).Feels(Feeling.Happy).Floating()),
            ToRead("Shh! Something is singing, very [quietly].", "loudly, happily", "The shell sings quietly. It knows the sea.", At(new(Place.Beach, Mood.Evening), listens, Pic(Dyed("🐚", "#FFB08A"), 20, 190, 240).Floating().Mirrored(), Pic("🎵", 150, 330, 90).Floating()),
                Pic("🦀", 40, 260, 230).Floating().Comes(.3f), Pic("🎵", 330, 330, 130).Floating().Comes(.6f)),
            ToRead("The last dance is for Snail. She dances [beautifully].", "badly, carefully", "Snail is here! She dances beautifully with the sun.", At(new(Place.Beach, Mood.Evening), Pic("☀️", -520, 230, 480).Floating(), snail.Turns(-10, .2f, 1).Turns(6, 1.3f, 1), AsOne(SideBySide(5, 220).Select((x, i) => Pic("🌹", x - 180, 560, 180).Floating().Turned(i * 40).Moves(x - 180, -330 + i % 2 * 30, .2f + i * .15f, .8f)))),
                new Instead { of = snail }, Friend("snail", -60, size: 1.7f, y: Foot).FacingRight().Turns(-16, .2f, 1.2f), Friend("mouse", -660, Pose.Clap, 1.2f, Foot).Comes(.2f), Pic("🎵", 280, 330, 190).Floating().Comes(.9f)));
    }

    // Two pieces make a word, and then it happens.
    public Node V4()
    {
        Node rabbit = Friend("rabbit", -640, Pose.Stand, 1.35f, Foot), cone = Pic("🍦", 420, -200, 430), asleep = Friend(Lion, 100, Pose.Sleep, 1.5f, Foot), thief = Friend("mouse", -640, Pose.Hush, 1.4f, Foot),
            wakes = Friend(Lion, 100, Pose.Sleep, 1.5f, Foot), rows = Friend("fox", 0, Pose.Row, 1.4f, Foot), bucket = Friend("panda", -160, Pose.Hold, 1.45f, Foot, "🪣"), pip = Friend("pip", -200, Pose.Stand, 1.6f, Foot);
        (string[] Pieces, string Said, Node Page)[] words =
        [
            (["quick", "ly"], "Quickly! Rabbit gets the ice cream.", At(new(Place.Beach), rabbit, Friend("snail", 0, size: .9f, y: Foot).FacingRight(), Pic("🍦", 640, -200, 400),
                TypedScenes.Then(new Instead { of = rabbit }, Friend("rabbit", -640, Pose.Run, 1.35f, Foot).FacingRight().Walks(430, .1f)))),
            (["slow", "ly"], "Slowly! Snail gets the puddle.", At(new(Place.Beach), Pic("☀️", -640, 330, 300).Floating(), cone, Friend("snail", -460, size: 1.4f, y: Foot).FacingRight(),
                TypedScenes.Then(new Instead { of = cone }, Pic("🍦", 420, -200, 430).Grows(.3f, .1f, 1.2f).Moves(420, -360, .1f, 1.2f), Oval(420, -390, 640, 90, "#FFF6E2", "#F3DDB8").Comes(.6f)))),
            (["quiet", "ly"], "Quietly! Mouse only needs his hat.", At(new(Place.Beach), asleep, Pic("👒", 560, -300, 260), thief,
                TypedScenes.Then(new Instead { of = thief }, Friend("mouse", -640, Pose.Hold, 1.4f, Foot, "👒").Feels(Feeling.Happy)))),
            (["loud", "ly"], "Loudly! Lion wants his hat back.", At(new(Place.Beach), wakes, Friend("mouse", -640, Pose.Stand, 1.4f, Foot, wears: "👒"),
                TypedScenes.Then(new Instead { of = wakes }, Friend(Lion, 160, Pose.Shout, 1.45f, Foot), Pic("🪣", 700, -300, 260).Turns(-100, .2f, .4f)))),
            (["bad", "ly"], "Badly! Fox rows round and round.", At(new(Place.Beach), Sea(-200), rows,
                TypedScenes.Then(new Instead { of = rows }, Friend("fox", 0, Pose.Row, 1.4f, Foot).Wobbles(12, .1f).Wobbles(12, .9f), Pic("💫", 0, 420, 230).Floating()))),
            (["careful", "ly"], "Carefully! Somebody lives in this bucket.", At(new(Place.Beach), bucket,
                TypedScenes.Then(Pic("🦀", -160, 30, 300).Floating().Comes(.1f)))),
            (["beautiful", "ly"], "Beautifully! The whale sings for Snail.", At(new(Place.Beach), Pic("🐋", 330, -60, 860), Sea(-230), Friend("snail", -620, size: 1, y: Foot).FacingRight(),
                TypedScenes.Then(Pic("🎶", -160, 260, 300).Floating().Comes(.1f), Pic("💦", 300, 380, 300).Floating().Comes(.4f)))),
            (["happi", "ly"], "Happily! The y turns into an i.", At(new(Place.Beach), pip, Friend("snail", 460, size: 1.2f, y: Foot),
                TypedScenes.Then(new Instead { of = pip }, Friend("pip", -200, Pose.Jump, 1.4f, Foot)))),
        ];
        var part = new C9_L24_V4();
        var scene = TapOnBoard(part, "🐥", 2, 5, ["ly", "quick", "slow", "quiet", "loud", "bad", "careful", "beautiful", "happi", "happy"], [.. words.Select(w => (w.Pieces, (Sprite)"🐚", w.Said))]);
        // The pieces are wide enough for the longest one, so that all are printed alike.
        (part.s_parent!.Position, part.s_parent.Size) = (new(140, -90), new(1900, 760));
        (part.m_ship!.Scale, part.counterTargetPos!.Position) = (new(.8f), new(-715, 200));
        part.m_outlineBtn!["text"].Get<Label>()!.FontSize = 48;
        part.m_outlineBtn["text"].Size = new(-28, 0);
        foreach (var (word, card) in words.Zip(part.data.Select(d => d.obj!)))
        {
            (card.Position, card.Size) = (new(330, 288), new(880, 500));
            card.Children[^1].Destroy();
            card.Add(new HappensWhenSpelled());
            card.Add(Photo(word.Page, 0, 0, 862));
        }
        return scene;
    }
}
