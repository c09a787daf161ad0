/*
 * Builds three scenes of the sea lesson: loading the ship by dragging, fetching things out of a
 * stormy sea by tapping, and a journey of ten pages with three answers on each. Each scene creates
 * its part, fills the part's lists and signs, and places the same nodes in the tree, so the part
 * can steer what is on screen. Lists belong together by index: line, picture, slot, item and
 * reward of one thing share the same i. For the journey, Journey lists the pages, AtSea builds one
 * thing in its two states, and a Lift is what raises it once it is found.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The ship is loaded, loses everything, and comes up again.
public sealed partial class C3_L20
{
    // On the white wall of its deck one sees where everything belongs. With each thing the ship lies deeper in the water.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line, Node There)[] things =
        [
            ("anchor", PictureOf("anchor"), "Let's load the ship! First the anchor. Look!", AsOne(Pic("⚓", 0, 0, 290).Floating(), Friend("🦀", 20, Pose.Wave, .5f, 60).Floating())),
            ("box", "📦", "Now the box. It goes on its shadow.", AsOne(Friend("🐁", 0, Pose.Wave, .85f, 40).Floating(), Pic("📦", 0, -20, 270).Floating())),
            ("water", "🪣", "We need water. Bring the bucket!", AsOne(Pic("🐠", 0, 40, 170).Floating().Bobs(0, 130, .1f).Bobs(0, 130, 1.2f), Pic("🪣", 0, -10, 290).Floating())),
            ("canoe", PictureOf("canoe"), "The canoe comes with us, too.", AsOne(Friend("mouse", 0, Pose.Cheer, .75f, -110).Floating(), Pic("canoe", 0, 0, 320).Floating())),
            ("guitar", "🎸", "And my guitar! We want to sing.", Friend("bear", 0, Pose.PlayTheGuitar, .6f, -145).Floating().Feels(Feeling.Sings)),
        ];
        // 3 is the number of sentences told before the first thing's line, and also the number of
        // scenes in introPanel. Adding an opening sentence means changing all of them, and First
        // in the quiz panel too.
        var part = new C3_L20_V3 { intersectionNo = 3 };
        Tell(part,
        [
            "This is our ship. It's new!",
            "I'm the captain. We want to go to an island.",
            "But look! Our things are on the beach.",
            .. things.Select(t => t.Line),
        ]);
        static Node Beach(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Beach), zoom, x, y, with);
        // One scene for each of the three opening sentences, in the same order. The first is there
        // from the start, the other two wait in Later.
        part.introPanel = new Node("told")
        {
            With =
            {
                Beach(1.5f, -200, 120,
                    Pic("big ship", 260, 150, 820).Floating(),
                    Swell(260, -130, 1080),
                    Pic("🎀", 260, 60, 300).Floating(),
                    Friend("bear", -560, Pose.Cheer, 1.35f, -500).Feels(Feeling.Proud)),
                // He has it on his hat already.
                Later(Beach(1.6f, 200, 20,
                    Pic("🏝️", 560, 100, 460).Floating(),
                    Friend(Captain, -100, Pose.Point, 1.15f, -440).FacingRight(),
                    Friend("bear", -640, Pose.Clap, 1.05f, -410).Looks(8, -4))),
                // The crab can play already.
                Later(Beach(1.5f, 0, 200,
                    Pic("big ship", 330, 240, 460).Floating(),
                    Swell(330, 75, 600),
                    Pic("⚓", -420, -160, 330).Turned(20),
                    Pic("📦", -90, -240, 300),
                    Pic("canoe", 240, -90, 420),
                    Pic("🪣", 300, -300, 230),
                    Pic("🎸", 640, -200, 400),
                    Friend("🦀", 800, Pose.Dance, .7f, -390),
                    Friend("bear", -760, Pose.Head, 1, -400).Feels(Feeling.Surprised))),
            },
        }.Fill();
        // Stands in the order of things, because the quiz panel picks slotItems[i] for the place
        // with slotIdx i.
        part.slotItems = [.. things.Select(t => Group("shadow", 0, 0, 280, 280, ShadowOf(t.Picture, 280).Floating()))];
        // The things lie in another order than their places. (i * 2 + 1) % 5 gives the columns 1,
        // 3, 0, 2, 4, so the anchor lies at x -240 while its place is at -510. Each column is used
        // once only because there are five things; a sixth would land on the anchor's column.
        Node[] items = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -510 + (i * 2 + 1) % 5 * 270, -250, 280))];
        // The five waves have their edges at -130, -106, -82, -58 and -34, so the water climbs 24
        // up the hull with each thing. First = 3 skips the opening sentences, so the lowest wave
        // belongs to the anchor's line. The shadow of place i carries an Instead that points to
        // There, the picture of the same thing, so both have to be in the same group.
        part.quizPanel = Later(new Node("harbour")
        {
            With =
            {
                Landscape(new(Place.Sea, Mood.Evening), 1.4f, 0, 200),
                SideBySide(2, 520).Select(x => AsOne(Box(x, 440, 170, 260, 20, "#FF6B7E", "#D9304E"), Box(x, 530, 186, 60, 16, "#5A4A86", "#3C3266"))),
                Box(0, 170, 1640, 380, 30, "#FFFBF0", "#FFE6D2"),
                Outline.Stretched("M 0 0 L 100 0 L 94 100 L 6 100 Z", 0, -130, 1900, 300, "#F0415F"),
                Box(0, 0, 1920, 40, 16, "#FFFFFF", "#DDE6F5"),
                things.Select((t, i) => Group($"place of {t.Name}",
                    -510 + i * 270, 155, 270, 290, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }, t.There, part.slotItems[i].With(new Instead { of = t.There }))),
                AsOne([new TurnsWithQuestions { First = 3 }, .. things.Select((_, i) => Later(Waves(Mood.Evening, -130 + i * 24)))]),
                Plank(0, -470, 1980, 260),
                Friend(Captain, -830, Pose.Wave, .75f, -400), Friend("panda", 830, Pose.Clap, .75f, -400), items,
            },
        }.Fill());
        (part.firstTutorialTarget, part.secondTutorialTarget) = (items[0][0], part.slotItems[0]);
        // An assignment is also a value, so wrongSign and cursorObj are stored in the part and
        // placed in the scene in one go. Both must be the same node, or the part would steer one
        // that isn't on screen.
        return On(Place.Beach,
            Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(140), part.cursorObj = Later(Finger())));
    }

    // Everything comes onto Pip's raft, and the storm goes.
    public Node V7()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("canoe", PictureOf("canoe"), "Look! Our things are in the water! Get the canoe."),
            ("captain", PictureOf("captain"), "Where is the captain? Get him out of the water!"),
            ("anchor", PictureOf("anchor"), "The anchor! It's heavy. Quick!"),
            ("suitcase", "🧳", "Somebody's suitcase is wet. Get it!"), ("octopus", "octopus", "Who is that, with eight arms? Get him, too!"),
        ];
        // The order of the questions, as indexes into things: captain, suitcase, canoe, octopus,
        // anchor. The things themselves keep their order, since their places, rewards and click
        // numbers depend on it.
        int[] order = [1, 3, 0, 4, 2];
        // Five rescues come first, so 5 is the index of the one question after them, in which
        // Octopus goes back into the water.
        var part = new C3_L20_V7 { intersectionNo = things.Length };
        // An answer is the thing's index written as text, and matches the number that its item
        // hands to ClickItem. The last answer, 4, is Octopus for the second time.
        part.problems = [.. order.Select(i => Ask(things[i].Line, $"{i}")), Ask("Can you swim, Octopus? Yes! Put him back into the water.", "4")];
        // Five places from x -740 to 740, by turns at -220 and -110, so that neighbours don't
        // stand in one row. The items below also subtract this point, to turn a place on the raft
        // into a way from here.
        static Vector2 Floats(int i) => new(-740 + i * 370, i % 2 == 0 ? -220 : -110);
        (float X, float Y, float Size)[] aboard = [(170, 255, 430), (-130, 290, 400), (620, 225, 270), (430, 250, 310), default];
        // Each of them shows at once what it was saved for.
        Node[] saved =
        [
            View(new(Place.Beach, Mood.Rain), 1.3f, 0, 120, Pic("canoe", 0, 120, 1000).Floating().Turned(180), Friend("mouse", -200, Pose.Cheer, 1.1f, -430), Friend("pip", 180, Pose.Cheer, 1.1f, -430)),
            View(new(Place.Beach, Mood.Rain), 1.4f, 100, 120, Pic(PictureOf("captain"), -80, -60, 900).Floating(), Pic("🐠", 420, -230, 300).Floating().Moves(560, 200, .1f, .5f).Moves(700, -230, .6f, .5f), Pic("💦", 420, -260, 260).Floating()),
            View(new(Place.Beach, Mood.Evening), 1.5f, -100, 120, Friend("bear", 0, Pose.Carry, 1.55f, -480, "⚓").Feels(Feeling.Effort)),
            View(new(Place.Beach, Mood.Rain), 1.3f, -200, 120, Pic("🧳", 0, -70, 760).Floating().Wobbles(5, .1f), Friend("🦀", 0, Pose.Cheer, 1, 190, wears: "🎩").Floating()),
            Ocean(Mood.Evening, 60, Octopus.Swims(160, 0, 1.4f, .1f, .3f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f).Looking("glad"), Friend("pip", -620, Pose.Cheer, 1.2f, -330).Floating(), Pic("🛟", -620, -280, 460).Floating(), Swell(-620, -400, 700)),
        ];
        // What the calls return is dropped, so this relies on their changing the page itself. The
        // very same pages are then started by ComesAlive and placed in the scene. They cover the
        // view while they show, and take no touches.
        foreach (var page in saved) Later(page).Leaves(1.5f).Touchable = false;
        // The clear shape gives an item its area for touches. "normal" drifts in the water,
        // "right" waits until the item is fetched. Inside the group positions count from its own
        // centre, so the way to the raft is aboard minus Floats: the captain goes from (-370,
        // -110) to (-130, 290), which is 240 to the right and 400 up. Octopus takes the other
        // branch and stays in his ring, so his entry in aboard is left at default and isn't read.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            Floats(i).X, Floats(i).Y, 340, 320,
            new Shape { Color = Color.Clear },
            Named("normal",
                AsOne(t.Name == "anchor" ? Plank(0, -95, 420, 70) : null,
                    Pic(t.Picture, 0, t.Name == "anchor" ? 80 : 20, t.Name switch { "anchor" => 340, "canoe" or "octopus" => 450, _ => 390 }).Floating().Wobbles(6, .2f + i * .3f),
                    Swell(0, -110, 540))),
            Later("right", t.Name == "octopus"
                ? Group("", 0, 0, 330, 320, new PopUp(), new ComesAlive { Does = saved[i] }, Pic("🛟", 0, -60, 420).Floating(), Pic(t.Picture, 0, 50, 330).Floating().Wobbles(12, .2f).Wobbles(12, 1))
                : AsOne(new ComesAlive { Does = saved[i] }, Pic(t.Picture, 0, 20, aboard[i].Size).Floating().Moves(aboard[i].X - Floats(i).X, aboard[i].Y - Floats(i).Y, 0, .4f),
                    // Somebody was in there, too.
                    t.Name == "captain" ? null : Friend(t.Name switch { "canoe" => "🐒", "suitcase" => "🦀", _ => "🐦" }, aboard[i].X - Floats(i).X, Pose.Cheer, .5f,
                        aboard[i].Y - Floats(i).Y + (t.Name == "canoe" ? -10 : 110)).Floating().Comes(.5f)))).Calls(part.ClickItem, i))];
        // With every mistake it sinks deeper.
        part.shipObject = Group("ship", -640, 170, 640, 700, Enumerable.Range(0, part.wrongClickMaxCount + 1).Select(hits =>
        {
            // One look for each count of mistakes from 0 up to and including the maximum, hence
            // the + 1 above. After two mistakes the ship is 120 lower and turned by -16. The
            // splashes are centred: two stand at -52.5 and 52.5, three at -105, 0 and 105.
            // Dividing by 2f matters, as whole numbers would push an even count to one side.
            var look = Group($"hits {hits}", 0, 0, 640, 700,
                Pic("big ship", 0, 40 - hits * 60, 620).Turned(-8 - hits * 4).Floating(),
                AsOne(Enumerable.Range(0, hits).Select(i => Pic("💦", (i - (hits - 1) / 2f) * 105, -80 + i % 2 * 40, 120).Floating())));
            // Only the unharmed ship is there at the start.
            return hits == 0 ? look : Later(look);
        }));
        // Its area of 640 by 700 reaches over the places of the canoe and the captain, so it must
        // not take touches meant for them.
        part.shipObject.Touchable = false;
        part.tryAgainPanel = Later(Cover("try again",
            Color.Ink.Fade(.4f),
            Panel("board", 0, 60, 1000, 520,
                Color.White,
                new PopUp(),
                Text("You sank the ship! Please try again.", 74, 0, 90, 900, 240, weight: 800),
                TextButton("again", "Again!", 0, -130, 400, 150, Color.Green, part.ClickTryAgain))));
        // One sky for each of the six questions, in the order they are asked. A further question
        // needs a further entry here. The sun at index 5 comes with the last one.
        Mood[] hours = [Mood.Night | Mood.Rain, Mood.Rain, Mood.Rain, Mood.Evening, Mood.Evening, Mood.Day];
        // The list runs from back to front. The ship stands between the sea with its edge at 120
        // and the waves with their edge at 40, so it looks as if it lay in the water. Both layers
        // change with the same question and take the same hour, or their colours would part. The
        // rewards come after the items, and the sign and the panel after everything else.
        return On(Place.Sea,
            Scene(part,
            [
                WithEachQuestion(hours.Select((hour, i) => AsOne(Ocean(hour, 120), i == 5 ? Pic("🌞", -310, 400, 210) : null))),
                part.shipObject,
                Plank(330, 60, 1240, 80),
                Friend("pip", 820, Pose.Beckon, .85f, 95).Floating(),
                WithEachQuestion(hours.Select(hour => Waves(hour, 40))),
                .. part.itemsList,
                .. saved,
                part.wrongSign = WrongSign(160),
                part.tryAgainPanel,
            ]));
    }

    /// <summary>
    /// How far above a thing's centre its rider sits, as a share of its size. A ship of size 420 at
    /// y 120 has its rider at about 187.
    /// </summary>
    static float Seat(string name) => name switch { "ship" => .16f, "canoe" => .06f, "yacht" => .1f, "whale" => .24f, "fish" => .3f, _ => .38f };

    /// <summary>What lifts a thing out of the sea, around its lower edge.</summary>
    delegate Node Lift(float x, float y, float size);

    /// <summary>
    /// Takes size only to fit Lift; the arm is 470 for whatever it carries. That is why the closing
    /// picture can pass 0.
    /// </summary>
    static Node AnArm(float x, float y, float size) => Pic("right arm of octopus", x, y - 190, 470).Turned(90).Floating();

    /// <summary>
    /// The splash grows with the thing, to 1.2 times its size, and has its centre 60 below the
    /// water line.
    /// </summary>
    static Node AFountain(float x, float y, float size) => Pic("splash", x, y - 60, size * 1.2f).Floating();

    /// <summary>
    /// One balloon on each side, measured from the water line. A balloon's centre is at .7 of the
    /// size and its lower edge at .5, so the cord, which ends at .55, runs a little way into it.
    /// </summary>
    static Node Balloons(float x, float y, float size) => AsOne(new[] { -1, 1 }.Select(side => AsOne(
        Cord(Color.White, 6, new(x + side * size * .2f, y + size * .3f), new(x + side * size * .42f, y + size * .55f)), Pic("🎈", x + side * size * .42f, y + size * .7f, size * .4f).Floating())));

    // Whatever is right is lifted, and somebody sits on it.
    static Node AtSea(string name, float x, float y, float size, Lift? lift, string? rider, bool isDry = false)
    {
        // The cast on one arm makes the whole switch a Sprite, and the plain strings are converted
        // along with it. Names that aren't listed, such as canoe or octopus, are used as they are.
        var picture = name switch { "ship" => (Sprite)"big ship", "yacht" => "🛥️", "island" => "🏝️", "fish" => "🐠", "whale" => "🐳", "anchor" => "⚓", _ => name };
        // The water line lies below the centre by a share of the size, depending on how deep a
        // thing floats. A ship of size 420 at y 120 gets 120 - 109.2, so 10.8. Wave, rock, lift
        // and cut all start from this one height.
        var water = y - size * (isDry ? .46f : name is "octopus" or "captain" ? .3f : name is "anchor" ? .42f : .26f);
        // Wave, Thing and Rock are methods and not variables because the spot needs them twice,
        // once before and once after it is found. Every call builds a new node, so the two states
        // don't share one.
        Node? Wave() => isDry ? null : Swell(x, water - size * .1f, size * 1.25f);
        Node Thing() => name == "anchor" ? Pic(picture, x, y, size * .8f).Turned(14).Floating() : Pic(picture, x, y, size).Floating();
        Node Rock() => Pic("🪨", x, water + size * .04f, size * .8f).Floating();
        // The cut reaches from the water line down, so whatever is still under water stays hidden.
        // Its path counts y downwards, hence -water, and it is written with the invariant culture
        // because a decimal comma would split 10.8 into two numbers. The cut belongs to the outer
        // group and the movement to the inner one, so the line stays still while the thing rises:
        // 40 without a rider, 80 if it is high up or larger than 500, otherwise 150. Octopus needs
        // neither lift nor rider.
        var found = name == "octopus"
            ? Octopus.Swims(x, y + 40, size / 600, .1f, .2f, .3f, .4f, .5f, .6f, .7f, .8f).Looking("glad").Moves(x, y + 60, 0, .3f)
            : AsOne(
                AsOne(new CutAway { Form = FormattableString.Invariant($"M -1200 {-water} H 1200 V 900 H -1200 Z") },
                    AsOne(
                        lift?.Invoke(x, water, size),
                        Thing(),
                        name is "captain" or "island" || rider is null || lift == Balloons ? null : Friend(rider, x, Pose.Cheer, Math.Min(size, 460) / 850,
                            y + size * Seat(name)).Floating().Meant()).Moves(0, rider is null ? 40 : y > 0 || size > 500 ? 80 : 150, 0, .4f)));
        // The rock and the wave are given for both states, or they would vanish as soon as the
        // thing is found.
        return Spot(name, x, y, size * .95f, size * .8f, AsOne(name == "anchor" ? Rock() : null, Thing(), Wave()), found, name == "anchor" ? Rock() : null, Wave());
    }

    // Now two are far away, now one is very near.
    static readonly (float X, float Y, float Size)[][] placed =
    [
        [(-380, 120, 420), (310, 120, 420), (-640, -190, 460), (-20, -190, 460), (620, -190, 460)],
        [(20, 140, 400), (560, 120, 420), (-520, -60, 680), (110, -200, 430), (680, -200, 430)],
        [(-640, 110, 400), (-60, 140, 400), (-560, -200, 430), (-10, -200, 430), (580, -60, 680)],
    ];

    // Round the world, and home again.
    static QuestionPage[] Journey()
    {
        // "like" picks one of the three layouts, and the position in things picks the place in it.
        // The three special names have fixed places and don't read the layout, so "captain on the
        // island" can be the sixth thing although a layout has only five places. They are passed
        // on as plain "captain" and "canoe", because the answers use those names.
        static QuestionPage Stop(string line, string answer, int like, Backdrop land, Lift lift, string rider, params string[] things) => new(line, answer, Coast(land, 130,
            [.. things.Select((name, i) => name switch
            {
                "captain on the island" => AtSea("captain", -230, 250, 290, null, null, isDry: true),
                "captain in the canoe" => AtSea("captain", -20, 10, 420, null, null, isDry: true),
                "his canoe" => AtSea("canoe", 0, -190, 430, null, null),
                _ => AtSea(name, placed[like][i].X, placed[like][i].Y, placed[like][i].Size, lift, rider),
            })]));
        // Each answer names three things, parted by commas, and all three must be on that page.
        // The 3 in V8 counts on it.
        return
        [
            Stop("Which three boats can carry us?", "ship,canoe,yacht", 0, new(Place.Sea), AnArm, "mouse", "ship", "whale", "fish", "canoe", "yacht"),
            Stop("They need no boat. Find three friends!", "octopus,fish,whale", 1, new(Place.Island), AFountain, "🐥", "island", "canoe", "whale", "octopus", "fish"),
            Stop("The captain wants his ship and its anchor.", "captain,ship,anchor", 2, new(Place.Snow), AnArm, "🐧", "island", "fish", "anchor", "captain", "ship"),
            Stop("I can see an island, a canoe and a fish.", "island,canoe,fish", 0, new(Place.Beach, Mood.Evening), Balloons, "🐒", "ship", "island", "canoe", "octopus", "fish"),
            Stop("Octopus has an anchor for the yacht.", "octopus,anchor,yacht", 1, new(Place.Mountains), AFountain, "🦀", "whale", "canoe", "octopus", "anchor", "yacht"),
            Stop("They all live in the ocean. Find three friends.", "octopus,fish,whale", 2, new(Place.Sea, Mood.Evening), Balloons, "🐸", "ship", "fish", "octopus", "canoe", "whale"),
            Stop("Where is the captain? On an island, with a whale!", "captain,island,whale", 0, new(Place.Island), AFountain, "🐒", "island", "ship", "canoe", "whale", "fish", "captain on the island"),
            Stop("Let's go across the ocean! What can we take?", "ship,canoe,yacht", 2, new(Place.Beach), Balloons, "🐁", "yacht", "fish", "canoe", "anchor", "ship"),
            Stop("The captain is in a canoe. Throw him the anchor!", "anchor,captain,canoe", 0, new(Place.Beach, Mood.Evening), AnArm, "🐥", "whale", "captain in the canoe", "anchor", "his canoe", "octopus"),
            Stop("A ship, an island, and eight arms that wave!", "ship,island,octopus", 1, new(Place.Sea, Mood.Night), AnArm, "panda", "island", "ship", "octopus", "fish", "canoe"),
        ];
    }

    public Node V8()
    {
        var part = new C3_L20_V8 { rightMaxCountPerQuestion = 3 };
        // The pages are built inside the lambda that goes to By together with the part. The wrong
        // sign is added afterwards and so comes last among the children.
        var scene = By(part, () => AskOnPages(Place.Sea, "fox", Journey()));
        scene.Add(part.wrongSign = WrongSign(150));
        return WithCounter(scene, part, IntoTheSun()).Ends("fox", "Octopus carries us home. Goodbye!");
    }



    /// <summary>
    /// Arms, ship and passengers are in one group, so they rise and sink together. Its three moves
    /// follow each other without a gap: .2 to 1, 1 to 1.8, 1.8 to 2.6. The waves at -250 come after
    /// the group and cover the lower part of the arms.
    /// </summary>
    static Node IntoTheSun() => Ocean(Mood.Evening, 0,
        new Confetti(),
        Pic("soft light", 60, 160, 1500).Floating(),
        AsOne(
            AsOne(SideBySide(3, 190).Select(x => AnArm(x + 40, -80, 0))),
            Pic("big ship", 40, 130, 640).Floating(),
            Friend("fox", -130, Pose.Wave, .42f, 188).Floating().Feels(Feeling.Happy),
            Friend("bear", 40, Pose.PlayTheGuitar, .38f, 272).Floating(),
            Friend("pip", 210, Pose.Wave, .46f, 188).Floating()).Moves(0, 30, .2f, .8f).Moves(0, 0, 1, .8f).Moves(0, 30, 1.8f, .8f),
        Waves(Mood.Evening, -250),
        Octopus.Swims(-620, -120, .85f, .4f, .6f, .8f, 1, 1.2f, 1.4f, 1.6f).Looking("glad"),
        Swell(-620, -290, 700),
        Pic("🐳", 690, -130, 460).Floating(),
        Swell(690, -290, 640));
}
