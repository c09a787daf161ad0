/*
 * Builds two pages about adverbs, one where a missing word is chosen and one where a word is
 * tapped together from two pieces. V3 hands finished questions to AskOnPages. V4 lets TapOnBoard
 * make the board for a C9_L24_V4 and then rebuilds the cards of that part into full pictures. In
 * both a picture has a state before the answer and things that come after it, and an Instead names
 * the node that has to go. Such a node is therefore made first, as a local, and the same object is
 * used in both places. Sea, Built and Goal draw scenery.
 */
namespace Kestova.Camps;

// The dancers have a day off at the sea. Snail is on her way there.
public sealed partial class C9_L24
{
    /// <summary>
    /// The caller gives the upper edge of the water, and the centre is put 300 lower, half of the
    /// 600 height. Moves takes a centre again: Sea(-620) starts with its centre at -920, and
    /// Moves(0, -670, …) lifts the edge from -620 to -370.
    /// </summary>
    static Node Sea(float top) => Flat("water", 0, top - 300, 2000, 600, "#2F9BE8E8", 0);

    /// <summary>
    /// Everything is drawn around the foot of the castle at (0, 0), then placed at x, y and
    /// enlarged, so the mound of 420 becomes 672 wide. Boxes count y upwards, but the paths in Cut
    /// count it downwards: a side tower ends at 112 + 204 / 2 = 214, and its roof begins at -212 in
    /// the path, 2 below that edge. Later pieces cover earlier ones, so the gate comes after the
    /// wall.
    /// </summary>
    static Node Built(float x, float y)
    {
        // Its x and y hide those of Built and count from the foot of the castle, not from the
        // page.
        static Node Sand(float x, float y, float width, float height) => Box(x, y, width, height, 12, "#F9DC98", "#DFAE5B");
        return Group("sandcastle", x, y, 0, 0,
            Oval(0, 10, 420, 60, "#F3D28B", "#D9A856"),
            Sand(0, 170, 112, 210), Sand(0, 84, 236, 148), Sand(-104, 112, 84, 204), Sand(104, 112, 84, 204),
            Cut("M -152 -212 L -104 -310 L -56 -212 Z", 14, "#FBE3A8", "#E3B566"), Cut("M 56 -212 L 104 -310 L 152 -212 Z", 14, "#FBE3A8", "#E3B566"),
            Cut("M -34 -14 L -34 -74 Q -34 -112 0 -112 Q 34 -112 34 -74 L 34 -14 Z", 6, "#A8743A", "#7F5326"),
            Pic("🐚", -66, 130, 50), Pic("🐚", 66, 130, 50), Pic("🚩", 20, 320, 110)).Sized(1.6f);
    }

    /// <summary>
    /// Gives eight questions, each with a different adverb in brackets as its answer. A ToRead
    /// holds the sentence, the wrong words, the line that follows the answer, the picture, and last
    /// what changes in it. Keep the bracketed word out of the wrong ones, or two choices would be
    /// right.
    /// </summary>
    public Node V3()
    {
        // Each of these is later the "of" of an Instead, which needs the very node that lies in
        // the picture; a second Friend("mouse", …) would be another node. What one Instead should
        // take away together is bound with AsOne, as the two jumpers and their splashes are.
        Node castle = Built(-130, -380), builder = Friend("mouse", -640, Pose.Ask, 1.3f, Feet).Feels(Feeling.Worried), jun = Friend("jun", -560, Pose.Kneel, 1.5f, Feet), jelly = Pic("🪼", -60, -230, 400),
            owl = Friend("owl", -520, Pose.Ears, 1.5f, Feet, wears: "👒"), gull = Pic("laughing-gull", 80, -130, 620),
            jumpers = AsOne(Bather("pip", -660, Pose.Jump, 1.25f, -330), Bather("rabbit", 260, Pose.Jump, 1.05f, -330), Splash(-660), Splash(260)), fox = Friend("fox", -200, Pose.Swim, 1.25f, -90).Feels(Feeling.Scared).Floating(),
            listens = Friend("mouse", -360, Pose.Listen, 2.1f, Feet), shell = Pic("🐚", 20, 160, 330).Mirrored(), snail = Dancer(-120, 900, 12),
            racer = AsOne(Trail(-640, -70), Friend("snail", -20, size: 1.3f, y: Feet).FacingRight());
        // What comes after starts where the old thing stood, so that nothing jumps: the second
        // castle begins at (-130, -380) like the first and sinks from there to -640. Its wave is
        // listed last, because later nodes lie over earlier ones and the castle has to vanish
        // behind the water. In the race the new trail keeps its start at -640 and only its end
        // goes on, from -70 to 140, as Snail gets from -20 to 200, where the goal stands.
        return AskOnPages(Place.Beach, "panda",
            ToRead("Here comes the sea! Save your castle [quickly]!", "slowly, happily, badly", "The wave came quickly. Goodbye, castle!", View(Place.Beach, 1.3f, 0, 60, builder, castle, Sea(-620).Moves(0, -670, .3f, 1.5f)),
                new Instead { of = castle }, new Instead { of = builder }, Built(-130, -380).Moves(-130, -640, .3f, .8f), Friend("mouse", -640, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised),
                Sea(-560).Moves(0, -480, .1f, .6f)),
            ToRead("One, two, three, go! The crab is walking very [slowly].", "loudly, quickly, beautifully", "The crab is walking slowly. Look, Snail is faster!",
                View(Place.Beach, 1.5f, 300, 90, Goal(200, Feet), racer, Pic("🕸️", -810, -40, 300), Pic("crab holds", -620, -170, 720).Moves(-580, -170, .2f, 8)),
                new Instead { of = racer }, Trail(-640, 140), Friend("snail", 200, Pose.Cheer, 1.3f, Feet).FacingRight().Feels(Feeling.Laughs), Pic("🏆", -190, -270, 300).Comes(.3f)),
            ToRead("The jellyfish wants to go home. Carry it [carefully]!", "badly, loudly, beautifully", "Jun is carrying the jellyfish home carefully.", View(Place.Sea, Mood.Rain, 1.5f, -300, 90, jun, jelly),
                new Instead { of = jun }, new Instead { of = jelly }, Friend("jun", -560, Pose.Hold, 1.5f, Feet, "🪼").Walks(20, .2f), Sea(-420)),
            ToRead("What's so funny? The seagull is laughing so [loudly]!", "quietly, carefully, slowly", "The seagull is laughing loudly. She likes Owl's hat.", View(Place.ShipDeck, 1.3f, 200, 60, owl, gull.Wobbles(10, .2f).Wobbles(10, 1), Text("HA! HA!", 140, 60, 330, 700, color: "#E5484D", weight: 800)),
                new Instead { of = owl }, new Instead { of = gull }, Friend("owl", -520, Pose.Head, 1.5f, Feet).Feels(Feeling.Surprised), Pic("laughing-gull", 80, -130, 620), Pic("👒", 0, 225, 300)),
            ToRead("The sea is warm today. Everybody is jumping in [happily].", "badly, slowly, sadly", "The fish are jumping happily over Bear.", View(Place.Island, Mood.Evening, 1.3f, 0, 60, jumpers, Bather("bear", -190, Pose.Cheer, 1.3f, -600).Feels(Feeling.Laughs), Sea(-230)),
                new Instead { of = jumpers }, Bather("bear", -190, Pose.Cheer, 1.3f, -600).Feels(Feeling.Laughs), Sea(-230),
                Pic("🐟", -760, -300, 330).Moves(-400, 330, .1f, .6f).Turns(-20, .1f, .6f),
                Pic("🐠", 400, -300, 300).Moves(50, 360, .4f, .6f).Turns(20, .4f, .6f), Pic("💦", -700, 0, 260).Comes(.5f),
                Pic("💦", 330, 0, 260).Comes(.8f)),
            ToRead("Help! Fox has jumped in, too. But he swims so [badly]!", "beautifully, quickly, carefully", "Fox swims badly, but he rides very well.", View(Place.UnderSea, 1.3f, 0, 40, fox.Wobbles(16, .2f).Wobbles(16, 1), Pic("🫧", -560, 200, 330), Pic("🐠", 390, -300, 220).Bobs(0, 40, .3f), Pic("🐟", -800, -290, 220).Bobs(0, 40, .7f)),
                new Instead { of = fox }, AsOne(Pic("🐢", -160, -60, 800).Floating(), Friend("fox", 0, Pose.SitOnTheGround, 1, -130).Feels(Feeling.Happy)).Moves(-60, 40, .2f, 2.5f)),
            ToRead("Shh! Something is singing, very [quietly].", "loudly, happily, badly", "The crab is singing quietly. He's in the bath!", View(Place.Beach, Mood.Night, 1.6f, -200, 80, Pic("🌕", -770, 230, 200), listens, shell, Pic("🎵", 330, 360, 150)),
                new Instead { of = shell }, new Instead { of = listens }, Friend("mouse", -500, Pose.SitOnTheGround, 1.6f, Feet).Feels(Feeling.Surprised), Pic("🐚", 40, -90, 640), Pic("crab laughs", 250, -220, 560).Floating(),
                Pic("🫧", 330, 90, 200).Comes(.3f), Pic("🫧", -60, -300, 200).Comes(.5f), Pic("🎵", 100, 370, 170).Comes(.6f)),
            ToRead("The last dance is for Snail. She's dancing [beautifully].", "badly, loudly, quickly", "Snail is here! She's dancing beautifully with the sun.", View(Place.Sea, Mood.Evening, 1.5f, 0, 60, Pic("🌞", -600, 200, 460), snail, Pic("🎶", 260, 330, 260),
                    Pic("🌹", -680, 700, 260).Moves(-640, -290, .2f, .7f), Pic("🌹", 340, 700, 260).Moves(320, -290, .5f, .7f)),
                new Instead { of = snail }, Dancer(-120, 900, 38, "stands blinking"), Pic("💖", -300, 350, 230).Comes(.5f)));

        // Takes the x of the one who jumps and puts a splash 140 to each side, the left one
        // mirrored: -660 gives -520 and -800. If a jumper is moved, its splash has to get the same
        // x.
        static Node Splash(float x) => AsOne(Pic("💦", x + 140, -170, 150), Pic("💦", x - 140, -170, 150).Mirrored());
        // Here y is where the feet are. At -330 or -600 they are under the edge of Sea(-230),
        // which is listed after the bathers and so hides their lower part.
        static Node Bather(string who, float x, Pose pose, float size, float y) => Friend(who, x, pose, size, y).Wears(Clothes.Bathing).Floating();
    }

    /// <summary>
    /// Both posts are 660 high with their centre 330 above the foot, so they stand on it. The
    /// banner has two rows of ten squares of 48, with centres from x - 216 to x + 216. Adding i /
    /// 10 shifts the colours of the second row by one: square 0 is dark and square 10 above it is
    /// white. Without it both would be dark, and the banner would have stripes.
    /// </summary>
    static Node Goal(float x, float foot) => AsOne(Plank(x - 230, foot + 330, 34, 660), Plank(x + 230, foot + 330, 34, 660),
        AsOne(Enumerable.Range(0, 20).Select(i => Box(x - 216 + i % 10 * 48, foot + 600 + i / 10 * 48, 48, 48, 0, (i + i / 10) % 2 == 0 ? "#2B3A55" : "#FFFFFF"))));

    // Two pieces make a word, and then it happens. They hang at the right, so everybody plays at the left until then.
    public Node V4()
    {
        // Each of these goes through an Instead when its word is whole. The hat is a node apart
        // from the thief, as the ice cream is from Rabbit: both have to go, since the figure that
        // comes next already wears or holds the thing.
        Node rabbit = AsOne(Pic("💨", -850, -290, 260), Friend("rabbit", -520, Pose.Run, 1.35f, Feet)), treat = Pic("🍦", 40, -190, 420), cone = Pic("🍦", 0, -130, 560), crawler = AsOne(Trail(-980, -640), Friend("snail", -580, size: 1.7f, y: Feet).FacingRight()),
            thief = Friend("mouse", -780, Pose.Walk, 1.25f, Feet).FacingRight(), hat = Pic("👒", -270, 20, 290),
            shouts = AsOne(Friend(Lion, -180, Pose.Shout, 1.35f, Feet), Friend("mouse", -730, Pose.Ears, 1.2f, Feet, wears: "👒")), rows = Friend("fox", -330, Pose.Row, 1.35f, Feet).Feels(Feeling.Scared).Turned(-14),
            walker = AsOne(Friend("panda", -430, Pose.Walk, 1.3f, -320).FacingRight().Feels(Feeling.Worried), AsOne(new[] { -790, -590, -230, -30 }.Select(x => Pic("🐢", x, -300, 260)))), pip = Friend("pip", -500, Pose.Jump, 1.35f, -340).Bobs(0, 90, .2f, .4f).Bobs(0, 90, 1.2f, .4f);
        (string[] Pieces, string Asked, string Said, Node Page)[] words =
        [
            (["quick", "ly"], "Rabbit is quick. How does she run?", "Quickly! Rabbit got the ice cream.", View(Place.Beach, Mood.Day, 1.3f, treat, rabbit,
                TypedScenes.Then(new Instead { of = rabbit }, new Instead { of = treat }, AsOne(SideBySide(3, 340).Select((x, i) => Pic("💨", x - 440, -290, 300).Comes(.2f + i * .25f))),
                    Friend("rabbit", -520, Pose.Run, 1.1f, Feet, "🍦").FacingRight().Moves(420, Feet, .1f, .9f)))),
            (["slow", "ly"], "Snail is slow. How does she walk?", "Slowly! Snail only got the puddle.", View(Place.Park, 1.5f, 200, Pic("☀️", -380, 350, 280), cone, crawler,
                TypedScenes.Then(new Instead { of = cone }, new Instead { of = crawler }, Trail(-980, -300), Oval(300, -380, 860, 130, Color.White, "#FFE3EE").Edged(8, "#F7C9DA"), Pic("🍦", 420, -270, 330).Turned(115), Bows(-260, 960)))),
            (["quiet", "ly"], "Shh! Mouse is quiet. How does she walk?", "Quietly! Mouse only wants Lion's hat.", View(Place.ShipDeck, Mood.Day, 1.3f, Friend(Lion, -200, Pose.Sleep, 1.3f, Feet), hat, thief,
                TypedScenes.Then(new Instead { of = thief }, new Instead { of = hat }, Friend("mouse", 240, Pose.Walk, 1.4f, Feet, wears: "👒").FacingRight().Moves(560, Feet, .1f, 2)))),
            (["loud", "ly"], "Lion is loud. How does he shout?", "Loudly! Now Lion has his hat again.", Close(Place.ShipDeck, Mood.Evening, -200, shouts,
                TypedScenes.Then(new Instead { of = shouts }, Friend(Lion, -80, Pose.Shout, 1.2f, Feet, wears: "👒"), Friend("mouse", -700, Pose.Ears, 1.2f, Feet), Friend("owl", 600, Pose.Ears, 1.15f, Feet)))),
            (["bad", "ly"], "Fox is a bad sailor. How does he row?", "Badly! Fox is rowing round and round.", View(Place.Sea, Mood.Rain, 1.2f, Sea(-200), rows, Pic("💦", -720, -60, 330).Mirrored(), Pic("💦", 70, -130, 260),
                TypedScenes.Then(new Instead { of = rows }, Stroke("M -760 0 A 760 150 0 1 0 760 0 A 760 150 0 1 0 -760 0", 26, "#FFFFFFB0").At(0, -290), Stroke("M -560 0 A 560 90 0 1 0 560 0 A 560 90 0 1 0 -560 0", 18, "#FFFFFF90").At(0, -290),
                    Friend("fox", -330, Pose.Row, 1.3f, Feet).Feels(Feeling.Surprised).Moves(0, -440, .1f, .6f).Moves(330, -380, .7f, .6f).Moves(0, -330, 1.3f, .6f).Moves(-330, -380, 1.9f, .6f)))),
            (["careful", "ly"], "Panda is careful. How does Panda walk?", "Carefully! Now Panda has four babies.", View(Place.Beach, Mood.Evening, 1.6f, 300, walker,
                TypedScenes.Then(new Instead { of = walker }, Friend("panda", 400, Pose.Walk, 1.1f, -360).FacingRight().Feels(Feeling.Laughs), AsOne(SideBySide(4, 250).Select(x => Pic("🐢", x - 280, -260, 330).Mirrored()))))),
            (["beautiful", "ly"], "This song is beautiful. How does the whale sing?", "Beautifully! The whale is singing for Snail.",
                View(Place.Sea, Mood.Night, 1.3f, Friend("🐳", -220, Pose.Laugh, 1.65f, -330).Floating(), Pic("🎵", 60, 330, 170), Sea(-200), Pic("🪨", -720, -400, 400), Friend("snail", -720, size: .9f, y: -270).FacingRight(),
                TypedScenes.Then(Pic("🎶", 460, 130, 420).Comes(.1f), Pic("🐠", 700, -500, 330).Moves(640, -120, .3f, .6f), Pic("💖", -720, 160, 200).Comes(.6f)))),
            (["happi", "ly"], "Pip is happy. How does Pip jump?", "Happily! The y turns into an i.", View(Place.Meadow, Mood.Night, 1.3f, pip, Friend("snail", -20, size: 1.2f, y: Feet),
                TypedScenes.Then(new Instead { of = pip }, Text("y → i", 190, 0, 330, 500, color: "#FFD23F", weight: 800).Comes(.1f), Friend("pip", -500, Pose.Jump, 1.1f, -360).Feels(Feeling.Laughs).Moves(-20, -60, .1f, .5f).Moves(500, -360, .6f, .5f).Bobs(new(500, -360), 0, 60, 1.3f, .4f)))),
        ];
        // Kept in a local because TapOnBoard fills its fields, and the lines below read them with
        // "!". None of them can move above that call.
        var part = new C9_L24_V4();
        // Ten pieces fill the board of 5 by 2. "happy" belongs to no word, but Asks looks for it
        // in every question as a wrong beginning. The word with "happi" has to stay last: Asks
        // takes its other wrong piece from (L_idx + 3) % (8 - 1), so index 7 is never taken and
        // "happi" lies there only when it is right.
        var scene = TapOnBoard(part, "🐥", 5, 2, ["ly", "quick", "slow", "quiet", "loud", "bad", "careful", "beautiful", "happi", "happy"], [.. words.Select(w => (w.Pieces, (Sprite)"🐚", w.Said))]);
        // The pieces are wide enough for the longest one, so that all are printed alike.
        (part.s_parent!.Position, part.s_parent.Size) = (new(455, 245), new(1200, 1100));
        (part.m_ship!.Scale, part.counterTargetPos!.Position) = (new(.5f), part.countStartPos!.Position);
        part.m_outlineBtn!["text"].Get<Label>()!.FontSize = 72;
        // Size is added to what the anchors span, so a negative width makes the text 28 narrower
        // than that span and keeps it off the edges of the button.
        part.m_outlineBtn["text"].Size = new(-28, 0);
        part.m_outlineBtn.Get<C_Btn_Sel>()!.r_Obj = null;
        // Looks at direct children only and throws if none has an Actor. It runs before the
        // waiting dancer is put at the front of the same list, so that the search can't meet her
        // first.
        scene.Children.First(child => child.Get<Actor>() is not null).Destroy();
        // Pairs words and cards by position, so both must keep one order. Each card is stretched
        // over the whole world and made into the page of its word.
        foreach (var (word, card) in words.Zip(part.data.Select(d => d.obj!)))
        {
            (card.Position, card.Size) = (Vector2.Zero, new(World.Width, World.Height));
            card.Remove(card.Get<Springy>()!);
            // Has to come before the photo is added, which would otherwise be the last child and
            // be destroyed instead.
            card.Children[^1].Destroy();
            // Asks its question when the card is shown. Once t_idx reaches the two pieces of the
            // word, it shows what waits below the card and calls Tells. It finds the part by
            // looking upwards, so the card must stay below the node of the part.
            card.Add(new HappensWhenSpelled { Asked = word.Asked, Said = word.Said });
            // Must hang below this card, because HappensWhenSpelled searches only there for what
            // it has to show.
            card.Add(Photo(word.Page, 0, 0, World.Width));
            // First among its siblings, so that what else lies there is drawn over the large
            // picture and not hidden by it.
            card.Index = 0;
        }
        // Who is there before the first picture comes.
        var waits = Dancer(0, 1150, 20, "laughs");
        scene.Add(waits);
        // Add puts her last, over everything. As the first child she is covered by each picture
        // that comes.
        waits.Index = 0;
        return scene;
    }
}
