/*
 * Builds two games with the things of the sea: V7, where they are fished out one after another and
 * mistakes sink the ship, and V8, a journey over ten pages with three things to find on each. V7
 * fills its part with problems, items, pages and ship looks, then lays the same nodes into one
 * scene whose sea, ship and helper change with each question. V8 takes its pages from Journey,
 * which places things through Thing; that gives each one a plain look and a found look. Pier
 * serves both games, and its y is the top of the planks, where feet go.
 */
namespace Kestova.Camps;

// The ship is loaded, loses everything, and comes up again.
public sealed partial class C3_L20
{
    // Everything comes back onto the ship, and the storm goes.
    public Node V7()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("canoe", PictureOf("canoe"), "Look! Our things are in the water! Get the canoe."),
            ("captain", PictureOf("captain"), "Where is the captain? Get him out of the water!"),
            ("anchor", PictureOf("anchor"), "The anchor! It's heavy. Quick!"),
            ("suitcase", "🧳", "Somebody's suitcase is wet. Get it!"), ("octopus", "octopus", "Who is that, with eight arms? Get him, too!"),
            // Nobody asks for it.
            ("box", "📦", ""),
        ];
        // Indexes into things, in the order they are asked for: captain, suitcase, canoe, octopus,
        // anchor. The box, 5, is missing because it is only there to mislead.
        int[] order = [1, 3, 0, 4, 2];
        // This is 5, the number of rescues and also the index of the extra problem added after
        // them.
        var part = new C3_L20_V7 { intersectionNo = order.Length };
        // Each answer is the index of a thing as text, matching the i given to ClickItem. The last
        // problem asks for 4, the octopus, a second time, which makes six problems in all.
        part.problems = [.. order.Select(i => Ask(things[i].Line, $"{i}")), Ask("Can you swim, Octopus? Yes! Put him back into the water.", "4")];
        // Each of them shows at once what it was saved for.
        part.savedPages =
        [
            View(Place.Beach, Mood.Rain, 1.3f, 0, 120, Pic(Canoe, 0, 30, 1000).Turned(180), Friend("mouse", -200, Pose.Head, 1.25f, -430), Friend("pip", 180, Pose.Cheer, 1.1f, -430)),
            View(Place.Beach, Mood.Rain, 1.4f, 100, 120, Pic(PictureOf("captain"), -80, -60, 900), Pic("🐠", -60, -170, 260).Turned(60).Bobs(0, 70, .2f).Bobs(0, 70, 1.1f), Pic("💦", 420, -260, 260)),
            View(Place.Beach, Mood.Evening, 1.5f, -100, 120, Friend("bear", 0, Pose.Carry, 1.55f, -480, Anchor).Feels(Feeling.Effort)),
            View(Place.Beach, Mood.Rain, 1.3f, -200, 120, Pic("🧳", 0, -70, 760).Floating().Wobbles(5, .1f), Friend("🦀", 0, Pose.Cheer, 1, 190, wears: "🎩")),
            Ocean(Mood.Evening, 60, Octopus.Swims(160, -110, 1.25f, .1f, .3f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f).Looking("glad"), Swell(160, -310, 1350), Friend("pip", -620, Pose.Cheer, 1.2f, -330), Pic("🛟", -620, -280, 460), Swell(-620, -400, 700)),
        ];
        // The pages lie above the things in the scene, so they are hidden at first and made
        // untouchable. Like savedLines, they go by the index in things and not by the order of the
        // questions: page 0 is the canoe, though it is asked for third.
        foreach (var page in part.savedPages) Later(page).Touchable = false;
        part.savedLines = ["It's a roof! Now we're dry.", "Look! There's a fish in his jacket.", "Bear is very strong!", "Thank you! It's the crab's suitcase.", "Eight arms say hello!"];
        // Counts from 0, unlike the harbour's items. Each item has a "normal" and a "right" look;
        // "right" is empty except for the octopus, who gets a plank and a lifebuoy, but it is
        // there for all. The wobbles start .3 apart, from .2 for the canoe to 1.7 for the box.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name, 0, 0, 440, 380,
            new Shape { Color = Color.Clear },
            Named("normal",
                AsOne(t.Name == "anchor" ? Plank(0, -150, 460, 70) : null,
                    Pic(t.Picture, 0, t.Name switch { "anchor" => 45, "box" => -50, _ => 20 }, t.Name switch { "box" => 300, "anchor" => 400, "canoe" or "octopus" => 540, _ => 470 }).Floating().Wobbles(6, .2f + i * .3f),
                    Swell(0, -160, 640))),
            Later("right", t.Name == "octopus"
                ? Group("", 0, 0, 440, 380, new PopUp(),
                    Plank(0, -150, 620, 70), Pic("🛟", 0, -20, 400), Pic(t.Picture, 0, 60, 400).Wobbles(12, .2f).Wobbles(12, 1), Swell(0, -190, 760))
                : AsOne())).Calls(part.ClickItem, i))];
        // What has been saved so far is aboard, and with every mistake all of it sinks deeper.
        static IEnumerable<Node> Aboard(int found) => new[]
        {
            Pic(TheCaptain, -260, 60, 230), Pic("🧳", -90, 20, 150), Pic(Canoe, 120, 40, 260), Pic("🐒", 130, 100, 130), Pic(Anchor, -300, -60, 170),
        }.Take(found);
        // One look for each number of mistakes, from none to wrongClickMaxCount, hence the + 1.
        // Each look holds its own cargo for all six questions, since mistakes and questions change
        // independently.
        part.shipObject = Group("ship", 0, 0, 820, 700, Enumerable.Range(0, part.wrongClickMaxCount + 1).Select(hits =>
        {
            // Each mistake lowers the ship by 55 and tilts it by 4 more: two give -110 and -8.
            // Only the count of order.Append(4) matters here, not its values: it gives Aboard 0 to
            // 5, so question 2 shows captain and suitcase.
            var look = Group($"hits {hits}", 0, -hits * 55, 820, 700,
                Pic(Ship, 0, 0, 820), WithEachQuestion(order.Append(4).Select((_, question) => AsOne(Aboard(question))))).Turned(-hits * 4);
            // Only the look without mistakes is there at the start.
            return hits == 0 ? look : Later(look);
        }));
        part.shipObject.Touchable = false;
        // Stays hidden until it is needed. It is the last piece of the scene, so that it covers
        // all the rest, and its button leads back through ClickTryAgain.
        part.tryAgainPanel = Later(Cover("try again",
            Color.Ink.Fade(.4f),
            Panel("board", 0, 60, 1000, 520,
                Color.White,
                new PopUp(),
                Text("You sank the ship! Please try again.", 74, 0, 90, 900, 240, weight: 800),
                TextButton("again", "Again!", 0, -130, 400, 150, Color.Green, part.ClickTryAgain))));
        // One entry for each of the six problems, as in sizes, calls and the strings of
        // AFewAtATime. Another problem needs another entry in all four. Moods can be combined, as
        // in the stormy night.
        Mood[] hours = [Mood.Night | Mood.Rain, Mood.Rain, Mood.Rain, Mood.Evening, Mood.Evening, Mood.Day];
        // The place follows from the size: .5 gives (-420, 100) and 1 gives (-140, 180).
        // ComesNearer starts from the same .5 and (-420, 100), so a new first size has to be
        // changed there as well, or the ship would jump.
        float[] sizes = [.5f, .6f, .7f, .8f, .9f, 1];
        // Pip calls for help at first and cheers at the end, one pose for each question.
        Pose[] calls = [Pose.Shout, Pose.Point, Pose.Beckon, Pose.Eyes, Pose.Clap, Pose.Cheer];
        // With whatever is saved.
        Node ComesNearer(Node ship) =>
            AsOne(new MovesWithQuestions { At = [.. sizes.Select(size => (Vector2?)new Vector2(-700 + size * 560, 20 + size * 160))], Sizes = sizes, Seconds = .8f }, ship).Sized(.5f).At(-420, 100);
        // Listed from back to front. ComesNearer is used twice, so that the waves lie between the
        // ship and its swell while both move alike. Each string for AFewAtATime must hold the
        // answer to its question: "0,1,2" has the captain, 1, and "3,5,4" the suitcase, 3. A thing
        // already saved isn't offered again, except the octopus, whom the last question needs.
        return On(Place.Sea,
            Scene(part,
            [
                WithEachQuestion(hours.Select((hour, i) => AsOne(Ocean(hour, 120), i == 5 ? Pic("🌞", 380, 400, 210) : null))),
                ComesNearer(part.shipObject),
                WithEachQuestion(hours.Select(hour => Waves(hour, 20))),
                ComesNearer(Swell(0, -185, 1040)),
                Pier(860, 30, 480),
                WithEachQuestion(calls.Select(pose => Friend("pip", 770, pose, 1, 30))),
                AsOne([new AFewAtATime { things = part.itemsList, now = ["0,1,2", "3,5,4", "4,5,0", "2,5,4", "4,2,5", "4"], places = [new(-70, -210), new(490, -190), new(-620, -190)] }, .. part.itemsList]),
                .. part.savedPages,
                part.wrongSign = WrongSign(160),
                part.tryAgainPanel,
            ]));
    }

    /// <summary>Something to find, as large as it is beside the others. When it is found, somebody comes along, or it shows what it can do.</summary>
    static Node Thing(string name, float x, float y, float size, bool swims = false)
    {
        // How far the waterline lies below the middle, as a share of the size: for a canoe of 420
        // it is 105.
        var depth = name switch { "canoe" => .25f, "island" => .41f, "octopus" => .36f, _ => .33f };
        // A function and not a variable, like Itself, because the plain look and the found look
        // each need a swell of their own. Things that don't swim get null.
        Node? Wave() => swims ? Swell(x, y - size * depth, size * 1.3f) : null;
        Node Itself() => Pic(Look(name), x, y, size).Floating();
        // Offsets are shares of the thing's size, so friends keep their place at any size. On a
        // ship of 840 the bear stands 252 to the left and about 50 below the middle, at size .3.
        Node With(string who, float aside, float up, float tall) => Friend(who, x + aside * size, Pose.Cheer, tall * size / 1000, y + up * size).Floating().Meant();
        // Order matters: in the canoe and the box the friend comes first, so the thing hides the
        // lower part; elsewhere the friend stands in front. The captain and the octopus are
        // replaced by figures that can move. Fish, crab and shell fall through to the last case
        // and jump by .7 of their size.
        Node[] found = name switch
        {
            "ship" => [Itself(), With("bear", -.3f, -.06f, .36f), With("rabbit", -.1f, -.06f, .36f), With("panda", .1f, -.06f, .36f), With("mouse", .3f, -.06f, .36f)],
            "canoe" => [With("mouse", .2f, -.2f, 1), Itself()],
            "yacht" => [Itself(), With("🐸", .05f, .1f, .9f)],
            "island" => [Itself(), With("🐒", .19f, -.29f, .7f)],
            "anchor" => [Itself(), With("🐦", 0, .3f, 1.2f)],
            "box" => [With("🐁", 0, .1f, 1.6f), Itself()],
            "captain" => [Friend(Captain, x, Pose.Cheer, size * .00144f, y - size * .49f).Floating()],
            "octopus" => [Octopus.Swims(x, y - size * (swims ? .12f : 0), size / 640, .1f, .2f, .3f, .4f, .5f, .6f, .7f, .8f).Looking("glad")],
            "whale" => [Pic(swims ? "splash" : "🫧", x - size * .1f, y + size * .38f, size * .5f), Itself().Bobs(0, size * .1f, .1f)],
            "guitar" => [Itself().Wobbles(12, .1f).Wobbles(12, .7f), Pic("🎶", x + size * .3f, y + size * .6f, size * .4f)],
            _ => [Itself().Bobs(0, size * .7f, .1f)],
        };
        // The area to tap is a little smaller than the picture and very flat for the canoe: 378 by
        // 105 at size 420. The name is what the lists of answers in Journey refer to, so it must
        // be spelt the same there.
        return Spot(name, x, y, size * .9f, size * (name == "canoe" ? .25f : .75f), AsOne(Itself(), Wave()), [.. found, Wave()]);
    }

    // For who can't walk on water.
    static Node Pier(float x, float y, float width) => AsOne(
        AsOne(SideBySide(2, width * .7f).Select(post => Box(x + post, y - 350, 50, 620, 10, "#A9704A", "#7F5233"))), Plank(x, y - 42, width, 84));

    // All round the world; each stop has another sea.
    static QuestionPage[] Journey() =>
    [
        new("The captain wants his ship and its anchor.", "captain,ship,anchor", Coast(new(Place.Sea), 130,
            Thing("ship", -330, 160, 840, true), Pier(600, -290, 860), Thing("anchor", 400, -160, 290), Thing("captain", 760, -90, 500),
            Thing("canoe", -560, -270, 420, true), Thing("fish", -40, -260, 380, true))),
        new("Find the octopus, the box and the anchor.", "octopus,box,anchor", View(Place.OpenSea, 1.2f, 0, 60,
            Thing("whale", -420, 160, 500), Thing("octopus", 580, 100, 470), Thing("fish", 70, 60, 400), Thing("anchor", -600, -210, 360), Thing("box", 270, -230, 340))),
        new("It's cold! I can see a ship, a whale and the captain.", "ship,whale,captain", Coast(new(Place.Snow), 130,
            Thing("ship", -560, 250, 500, true), Thing("whale", -480, -150, 540, true), Oval(580, -270, 640, 150, "#FFFFFF", "#A9D8F5"), Thing("captain", 580, -20, 580),
            Thing("canoe", 30, 130, 460, true), Thing("fish", 30, -230, 380, true))),
        new("Here are our things! The anchor, the box and the guitar.", "anchor,box,guitar", View(Place.Cave, Mood.Evening, 1.3f, 0, 60,
            Pic("soft light", 0, -100, 1500), Thing("box", -700, -200, 350), Thing("crab", -350, -200, 340), Thing("guitar", 0, -180, 390), Thing("shell", 350, -200, 340), Thing("anchor", 700, -190, 370))),
        new("I can see an island, a canoe and a fish.", "island,canoe,fish", View(Place.Beach, Mood.Evening, 1.4f, 0, 120,
            Thing("ship", -640, 220, 330, true), Thing("island", 420, 210, 600, true), Thing("fish", 20, 0, 230, true), Thing("canoe", -380, -165, 800), Thing("crab", 560, -260, 330))),
        new("Eight arms, a big hat, and something heavy!", "octopus,captain,anchor", Deck(Mood.Day, 1.3f, 200, 60,
            Thing("octopus", -650, -170, 470), Thing("shell", -260, -230, 350), Thing("captain", 90, -70, 620), Thing("guitar", 430, -210, 400), Thing("anchor", 770, -210, 380))),
        new("Find the ship, the canoe and the whale.", "ship,canoe,whale", Coast(new(Place.Mountains), 130,
            Thing("ship", -270, 170, 820, true), Thing("yacht", 520, 130, 470, true), Thing("canoe", 140, -220, 480, true), Thing("whale", -600, -240, 500, true), Thing("fish", 660, -270, 230, true))),
        new("A ship, an island, and eight arms that wave!", "ship,island,octopus", Coast(new(Place.Sea, Mood.Night), 130,
            Pic("🌕", -150, 400, 150), Thing("ship", 150, 240, 440, true), Thing("island", 680, 200, 480, true), Thing("octopus", -480, -60, 520, true), Thing("canoe", 200, -230, 430, true), Thing("fish", 700, -200, 420, true))),
        new("Where is the captain? On an island, with a whale!", "captain,island,whale", Coast(new(Place.Island), 130,
            Thing("ship", 720, 230, 300, true), Thing("island", -330, 110, 1080, true), Thing("captain", -530, -10, 380), Thing("whale", 560, -80, 680, true), Thing("fish", 130, -300, 210, true))),
        new("The captain is in a canoe. Throw him the anchor!", "anchor,captain,canoe", Coast(new(Place.Sea, Mood.Rain), 130,
            Thing("whale", -660, 190, 460, true), Thing("captain", -190, 0, 560), Thing("canoe", -190, -150, 900, true), Pier(720, -240, 620), Thing("anchor", 700, -75, 350), Thing("octopus", 340, 170, 440, true))),
    ];

    /// <summary>
    /// Each page of Journey lists three answers, and the 3 here has to agree with that.
    /// </summary>
    public Node V8()
    {
        var part = new C3_L20_V8 { rightMaxCountPerQuestion = 3 };
        // Journey and Thing are never handed the part, so the pages are built inside By, which is.
        var scene = By(part, () => AskOnPages(Place.Sea, "fox", Journey()));
        // The sign can only be added once the scene exists; scene and part then hold the same
        // node.
        scene.Add(part.wrongSign = WrongSign(150));
        return WithCounter(scene, part, IntoTheSun()).Ends("fox", "Octopus is carrying us home. Goodbye!");
    }

    /// <summary>
    /// Octopus and the ship on his head are one group, so they bob together while the swell stays.
    /// The inner group is shrunk to .85 and then shifted, which puts the ship at (40, 239.5), right
    /// above his x of 40. The three moves join without a gap, at 1 and 1.8.
    /// </summary>
    static Node IntoTheSun() => Ocean(Mood.Evening, 0,
        new Confetti(),
        Pic("soft light", 60, 160, 1500),
        // It sits on his head.
        AsOne(
            Octopus.Swims(40, -170, .85f, 0, .1f, .2f, .3f, .4f, .5f, .6f, .7f).Looking("glad"),
            AsOne(
                Pic(Ship, 40, 170, 800),
                Friend("fox", -200, Pose.Wave, .5f, 120).Floating().Feels(Feeling.Happy),
                Friend("bear", 40, Pose.PlayTheGuitar, .5f, 120).Floating(),
                Friend("pip", 270, Pose.Wave, .5f, 120).Floating()).Sized(.85f).At(6, 95)).Moves(0, 30, .2f, .8f).Moves(0, 0, 1, .8f).Moves(0, 30, 1.8f, .8f),
        Swell(40, -290, 900),
        Pic("dolphin leaps", -650, -60, 480),
        Pic("🐳", 690, -130, 460),
        Swell(690, -290, 640));
}
