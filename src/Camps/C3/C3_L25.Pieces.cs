/*
 * Builds six scenes about a little star, from an afternoon in the park to the night sky, each as a
 * part with questions and an opening page. In Park and Hiding, Choice gets the x of a thing and
 * the home of a friend who waits beside it, and the reply draws both again. Letters, Feeding,
 * Table and Sky keep one scene, in which a reply adds nodes or takes the place of earlier ones.
 * Names join questions to answers, as "star" does in Sky, and list order joins the rest. Nodes are
 * listed from back to front, so moving one in a list can hide it.
 */
namespace Kestova.Camps;

// The little star's afternoon, and its way home.
public sealed partial class C3_L25
{
    // What is found is used at once.
    static Node Park()
    {
        // Whoever slides down stays in sight.
        static float Inside(float x) => Math.Min(x, 590);
        (string, Func<float, Node>) slide = ("slide", x => Stands("🛝", Inside(x), 700)), swing = Thing("swing", "scenery/swing", 700), bench = Thing("bench", "scenery/bench", 310), sand = Thing("sand", "sand", 460);
        // The first thing after the function is the answer, and the others are wrong choices. A
        // thing is a name with a function of x, so the same one can stand anywhere and serve in
        // several questions. The reply draws answer and friend anew: the rabbit leaves home and
        // sits on the swing. Its slide must go through Inside as the first one did, or it would
        // jump. With x at 700 both stand at 590, and the panda ends at 830 and not at 940.
        return new TestOneTapPart2().LooksOn(
            Choice("You need it on your head when you ride a bike.", 0, new(Place.Park), "fox", Pose.Head,
                (_, home) => [Friend("fox", home * .8f, Pose.RideABike, 1.05f, -410, wears: "bike-helmet").FacingRight().Bobs(0, 40, .1f).Bobs(0, 40, .9f)], Thing("helmet", "bike-helmet", 420), Thing("crown", "👑", 400), Thing("top hat", "🎩", 400)),
            Choice("It has two ropes. Where is the swing?", 1, new(Place.Park, Mood.Evening), "rabbit", Pose.Beg,
                (x, _) => [Stands("scenery/swing", x, 700), Friend("rabbit", x, Pose.Sit, .69f, -317).Feels(Feeling.Laughs).Moves(x + 74, -270, .1f, .4f).Moves(x - 74, -270, .5f, .7f).Moves(x, -317, 1.2f, .4f)], swing, slide, sand),
            Choice("Climb up, sit down, and whee! What is it?", 2, new(Place.Park), "panda", Pose.Beg,
                (x, _) => [Stands("🛝", Inside(x), 700), Friend("panda", Inside(x) + 66, Pose.SitOnTheGround, .71f, -41).Floating().Feels(Feeling.Laughs).Moves(Inside(x) + 190, -202, .1f, .5f).Moves(Inside(x) + 240, -345, .6f, .4f)], slide, swing, bench),
            Choice("We can build a castle with it. What is it?", 3, new(Place.Beach, Mood.Evening), "mouse", Pose.Beg,
                (x, home) => [Friend("mouse", home, Pose.Cheer, 1.1f, -410), Stands("finished castle of sand", x, 600).Grows(.2f, 0, .01f).Grows(1, .05f, .5f), Pic(Star, x, 230, 190).Comes(.7f)], sand, Thing("ball", "⚽", 380), Thing("sun hat", "👒", 420)),
            Choice("Where is the blue bucket?", 4, new(Place.Beach), "pip", Pose.Shrug,
                (x, home) => [Friend("pip", home, Pose.Head, 1.1f, -410).Feels(Feeling.Surprised), Pic(Star, x, -180, 300).Moves(x, 120, .1f, .3f).Wobbles(12, .5f), Stands("🪣", x, 440)],
                Thing("bucket", "🪣", 440), Thing("yellow", Dyed("🪣", "#FFC93C"), 440), Thing("red", Dyed("🪣", "#F2504B"), 440)))
        .Opens(("fox happy", "Hooray, the park! Let's play.", View(Place.Park, 1.4f, -200, 60,
            Friend("fox", -330, Pose.Run, 1.5f, -450).FacingRight().Moves(-60, -450, .1f, 1.2f),
            Pic(Star, 430, 60, 360).Moves(640, 160, .1f, 1.2f))));
    }

    // Each thing stands on its name, which lacks a letter. Somebody comes when it is whole.
    static Node Letters()
    {
        // These are constants because the static functions below use them, and those can't capture
        // variables. Moving foot moves the things, the plank and the words together.
        const float x = -330, foot = -195;
        // Takes the whole word and makes the incomplete one itself, so the two can't differ in
        // anything but the first letter. The word must not be empty.
        static Node Named(string word, Backdrop place, Node thing, params Node[] comes)
        {
            // Both forms of the word are written by this one function at the same spot, so that
            // the rest of the letters hardly seem to change when one replaces the other.
            static Node Says(string word) => Text(word, 170, x, foot - 80, 860, 290, "#5E3320", weight: 800);
            var lacks = Says($"_{word[1..]}");
            // The plank is centred 88 under foot and is 172 high, so its upper edge is 2 below the
            // line on which things stand. Instead must get the same lacks node that is shown here.
            // The whole word comes at .4, just before the flying block is gone, and those in comes
            // follow from .5 on.
            return View(place, 1.35f, -140, 130, thing, Plank(x, foot - 88, 900, 172), lacks, LeadsTo([new Instead { of = lacks }, Says(word).Comes(.4f), .. comes]));
        }
        // Puts the centre .4 of the size above foot, so that things of different sizes stand on
        // the same line. At size 700 the centre is at -195 + 280 = 85, and at 600 it is at 45.
        static Node On(Sprite thing, float size) => Pic(thing, x, foot + size * .4f, size).Floating();
        (string Word, Node Page)[] words =
        [
            ("tent", Named("tent", new(Place.CampSite, Mood.Night), On("⛺", 700), Friend("bear", x, Pose.Wave, .72f, foot).Comes(.5f))),
            ("nest", Named("nest", new(Place.Forest, Mood.Evening), On("🪺", 600), Friend("🐥", x, Pose.Cheer, .9f, 100).Comes(.5f))),
            ("robot", Named("robot", new(Place.Laboratory, Mood.Evening), On("🤖", 640), Pic("🎵", 60, 230, 240).Comes(.5f), Pic("🎶", -780, 130, 240).Comes(.8f))),
            ("zebra", Named("zebra", new(Place.Zoo), Friend("🦓", x, Pose.Stand, 1.3f, foot).Floating(), Pic(Star, x - 40, 320, 200).Comes(.5f))),
            ("window", Named("window", new(Place.Bedroom, Mood.Night), AsOne(Box(x, 95, 440, 310, 0, "#1E2260", "#5B56A8"), Pic("🌙", x - 120, 165, 100), Pic("scenery/window", x, 85, 640)), Pic(Star, x + 120, 180, 190).Comes(.5f))),
            ("yacht", Named("yacht", new(Place.Sea, Mood.Evening), On("🛥️", 760), Friend("mouse", x + 40, Pose.Wave, .62f, 110).Floating().Comes(.5f))),
        ];
        // Made before the call below, since Own needs it inside the arguments.
        var part = new TestOneTapPart { isRelated = true };
        // Pages, blocks and questions all follow the order of words. The first letter names the
        // block and is what the question asks for, so no two words may start with the same one.
        return part.LooksFor(Place.Classroom, [Own(part, words.Select(w => w.Page)), Plank(595, 5, 640, 800)],
                [.. words.Select((w, i) =>
                {
                    // Deals the blocks out over two columns and three rows in mixed order. For i =
                    // 4, 20 % 6 is 2, so column 0 and row 1, which is (452, 5). No cell is taken
                    // twice, because 5 and 6 have no common factor. The name is at, since x is
                    // already the place of the picture.
                    var (letter, at, y) = (w.Word[..1], 452 + i * 5 % 6 % 2 * 290, 255 - i * 5 % 6 / 2 * 250);
                    // Makes a new block each time, as one rests and another flies. The sixth word
                    // takes the first colours again through i % 5.
                    Node Block() => Panel(letter, at, y, 260, 225, Pastels[i % 5], Text(letter, 170, 0, 14, 250, 215, Strong[i % 5].Darker(.2f), weight: 800));
                    // The block flies to (-560, -283), the left end of the plank, where the word
                    // lacks its letter. It sets off at .1 and takes .35, so it arrives at .45, and
                    // leaves at that moment because the whole word now shows the letter.
                    return Playing(letter, at, y, 260, 225, Block(), Block().Moves(x - 230, foot - 88, .1f, .35f).Leaves(.45f));
                })],
                [.. words.Select(w => ($"{char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}. Which letter comes first?", w.Word[..1]))])
            .Opens(("owl happy", "S, s, star! And now you. Find the first letter.", Page(Place.Classroom,
            Friend("owl", -430, Pose.Explain, 1.4f, -430),
            Text("star", 250, 60, 150, 600, 400, Color.White, weight: 800),
            Pic(Star, 560, -130, 430).Wobbles(9, .3f).Wobbles(9, 1.2f))));
    }

    // Fox looks too far away.
    static Node Hiding()
    {
        // Everything stands on the ground at 0.
        (string Where, Backdrop Place, Func<bool, Node> Look)[] places =
        [
            ("in the box", new(Place.Park, Mood.Evening), found => AsOne(found ? Friend("pip", 0, Pose.Cheer, .9f, 230).Floating() : null, Pic(found ? "open-box" : "📦", 0, 190, 440))),
            ("under the umbrella", new(Place.Beach, Mood.Evening), found => AsOne(Pic("⛱️", 0, 240, 540), found ? Friend("pip", -30, Pose.Cheer, .62f, 0) : null)),
            ("behind the stone", new(Place.River), found => AsOne(found ? Friend("pip", 0, Pose.Cheer, .95f, 170).Floating() : null, Pic("🪨", 0, 170, 470))),
            ("on the chair", new(Place.Garden, Mood.Evening), found => AsOne(Pic("🪑", 0, 250, 520), found ? Friend("pip", 0, Pose.Cheer, .75f, 250).Floating() : Cut("M -115 80 Q -120 -75 0 -80 Q 120 -75 115 80 Z", 20, "#F2708A", "#D9506E").At(0, 310))),
            ("under the table", new(Place.Garden), found => AsOne(found ? Friend("pip", 0, Pose.Cheer, .56f, 0) : null, Kit.Table(0, 0, 440, 420), found ? null : Box(0, 185, 420, 340, 24, "#F2708A", "#D9506E"), Pic("🫖", 0, 500, 170))),
        ];
        // The one in the middle is further away.
        Node Stood(int i, float x, bool found) => MathF.Abs(x) is > 200 and < 300
            ? Group("far", x, -335, 0, 0, places[i].Look(found)).Sized(.8f)
            : Group("near", x, -410, 0, 0, places[i].Look(found));
        (string, Func<float, Node>) Empty(int i) => (places[i % 5].Where, x => Stood(i % 5, x, false));
        // The choices are the right place, always drawn without Pip, and the next two, counted
        // round by i % 5: question 3 shows 3, 4 and 0. The last question would show 4, 0 and 1,
        // and there the box on a table stands in for 0. The reply uses Stood with the same i and
        // x, so the place keeps its size and distance when she comes out. At an x between 200 and
        // 300 on either side of the middle it is drawn at .8 and higher up.
        return new TestOneTapPart2().LooksOn([.. places.Select((place, i) => Choice($"Pip is {place.Where}. Find her!", i, place.Place, "fox", Pose.UseATelescope,
                (x, home) => [Stood(i, x, true), Friend("fox", home, Pose.Cheer, 1.1f, -410), Pic(Star, home, 290, 200).Comes(.4f)],
                // A box stands on another table, and nobody is under that one.
                Empty(i), i == 4 ? ("on the table", x => AsOne(Kit.Table(0, 0, 440, 420), Pic("📦", 0, 525, 260)).At(x, -410)) : Empty(i + 1), Empty(i + 2)))])
            .Opens(("fox happy", "Ready or not, here we come! Where is Pip?", View(Place.Park, Mood.Evening, 1.2f, 100, 60,
                Friend("pip", 600, Pose.Hush, .8f, -330),
                Pic("scenery/oak", 430, 60, 1000),
                Friend("fox", -360, Pose.Eyes, 1.35f, -450),
                Pic(Star, 40, -200, 300).Wobbles(9, .3f))));
    }

    static Node Feeding()
    {
        // They wait behind a long counter.
        const float ground = -330, size = 1.1f;
        // Each guest below brings along a node of its own in Comes, with its movement already set,
        // so the reply has only to include it.
        var part = new TestDropPart();
        // Nobody eats alone.
        (string Name, string Who, string Line, Sprite Food, float X, Node Comes)[] guests =
        [
            ("bamboo", "panda", "The panda is hungry! Give it the bamboo.", "bamboo", 230, Pic(Star, 230, 700, 180).Moves(230, 390, .1f, .5f).Wobbles(14, .7f)),
            ("meat", "🦁", "The lion wants some meat.", "🥩", -690, Pic("👑", -690, 700, 230).Moves(-690, 370, .1f, .5f)),
            ("carrot", "rabbit", "Who can eat the carrot? Give it to the rabbit.", "🥕", 690, Friend("🐁", 440, Pose.Cheer, 1.1f, -400).Moves(440, -130, .2f, .4f)),
            ("honey", "bear", "Give the bear some honey.", "🍯", -230, AsOne(Pic("🐝", -900, 430, 150).Moves(-400, 300, .1f, .7f), Pic("🐝", 900, 430, 150).Mirrored().Moves(-30, 330, .2f, .8f))),
        ];
        // Made once and kept, because the scene shows these nodes and Instead points at them
        // later. The index of a friend here is his index in guests.
        Node[] hungry = [.. guests.Select(g => Friend(g.Who, g.X, Pose.Beg, size, ground).Feels(Feeling.Hungry))];
        // NearTable ends both the scene and each reply, at the same -130, so eaters and newcomers
        // stay behind it. That is how the mouse can start at -400 and rise to -130 from behind the
        // counter. The food areas are 440 wide and the friends 460 apart, so they don't overlap. A
        // fifth guest would need a fifth place in SideBySide.
        return part.Brings(Place.Zoo, [Landscape(new(Place.Zoo, Mood.Evening), 1.3f, 0, 100), .. hungry, NearTable(-130)],
                250, SideBySide(4, 420).Select(x => new Vector2(x, -240)),
                [.. guests.Select((g, i) => new Bring(g.Line, g.Name, g.Food, (g.X, 80, 440, 480),
                    AsOne(new Instead { of = hungry[i] }, Friend(g.Who, g.X, Pose.Eat, size, ground, g.Food).Feels(Feeling.Yummy), g.Comes, NearTable(-130))))])
            .Opens(("bear hungry", "It's dinner time, and we are so hungry!", View(Place.Zoo, Mood.Evening, 1.2f, -100, 60,
                Friend("bear", -330, Pose.Beg, 1.4f, -430),
                Friend("🦁", 330, Pose.Beg, 1.4f, -430).Feels(Feeling.Hungry))));
    }

    static Node Table()
    {
        (string Line, Sprite Thing, int Count, Sprite Becomes)[] kinds =
        [
            ("Tap all the plates.", "plate", 4, "🍕"),
            ("Tap all the forks.", "fork", 3, "🍓"),
            ("Now tap all the glasses.", "glass", 3, "🥛"),
            // They are folded well.
            ("And the napkins!", "napkin", 2, "🦢"),
        ];
        // Reads the counts from kinds, so that the part expects as many taps for a line as there
        // are cards of that kind.
        var part = new TestCountPart { m_Counts = [.. kinds.Select(k => k.Count)] };
        // Each guest has a plate, and behind it two of the other things.
        float[] guests = [-645, -215, 215, 645];
        (int Guest, float Side)[] behind = [(0, -1), (1, -1), (2, -1), (0, 1), (1, 1), (3, -1), (2, 1), (3, 1)];
        // Turns the counts into one kind index for each card. The plates must come first and be
        // four, because the places below are given out by i.
        int[] all = [.. kinds.SelectMany((k, i) => Enumerable.Repeat(i, k.Count))];
        // Cards are made in the order of all, and Calls hands i to OnCardClick, so i is also the
        // index in CardList. The name of a spot is its kind, which all cards of that kind share.
        part.CardList = [.. all.Select((kind, i) =>
        {
            var (thing, becomes) = (kinds[kind].Thing, kinds[kind].Becomes);
            // The first four cards are plates, one before each guest. The others take their places
            // from behind: card 4 belongs to guest 0 on the left, so x is -645 - 104 = -749. Its
            // eight pairs hold both sides of all four guests once, so no two cards share a place.
            // The size also tells a plate from the rest below, where 300 gives the wider area to
            // tap.
            var (x, y, size) = i < 4 ? (guests[i], -235, 300) : (guests[behind[i - 4].Guest] + behind[i - 4].Side * 104, 20, 225);
            // Used for the look before the tap and the one after it, so the thing stays when the
            // food on it goes. A full glass covers the empty one at the same size, and other
            // pictures are drawn at .68, which makes 204 on a plate.
            Node Lies() => Pic(thing, x, y, size);
            // With the next line it lies there as before.
            return Spot($"{kind}", x, y, size == 300 ? 320 : 205, 240, Lies(), Lies(),
                AsOne(new UntilNextQuestion(), thing.Name == "glass" ? Pic(becomes, x, y, size).Comes(.05f) : Pic(becomes, x, y + 20, size * .68f).Comes(.05f))).Calls(part.OnCardClick, i);
        })];
        // The lines follow the order of kinds, like the counts. The guests stand at the same x as
        // their plates, through the shared array. The table is drawn over them and the cards over
        // the table.
        return Asked(part, [.. kinds.Select(k => k.Line)],
            [
                Landscape(new(Place.LivingRoom, Mood.Evening), 1.2f, 0, 110),
                Friend("mouse", guests[0], Pose.Stand, .95f, -40).Feels(Feeling.Hungry),
                Friend("panda", guests[1], Pose.Stand, .8f, -40).Feels(Feeling.Hungry),
                Friend("fox", guests[2], Pose.Stand, .8f, -40).Feels(Feeling.Hungry),
                Friend("bear", guests[3], Pose.Stand, .85f, -20).Feels(Feeling.Hungry),
                // It's seen from where the guests' feet are.
                Cut("M -860 -130 L 860 -130 L 950 350 L -950 350 Z", 24, "#FFF6E3", "#FFE9C4"),
                Box(0, -375, 1910, 70, 24, "#E8A87A", "#C98858"),
                .. part.CardList,
            ])
            .Opens(("pip happy", "Our friends are coming! What is on the table?", Page(Place.LivingRoom, Mood.Evening,
                Pic("scenery/open door", 460, -10, 860),
                Friend("panda", 460, Pose.Wave, 1.1f, -400),
                Friend("pip", -400, Pose.Beckon, 1.4f, -430))));
    }

    // When it is found, the star is home.
    static Node Sky() => new TestOneTapPart().LooksFor(Place.Hills,
            [
                // One looks up, and the town is far below.
                Landscape(new(Place.Hills, Mood.Night), 1.7f, 100, -370),
                AsOne(SideBySide(10, 200).Select((x, i) => Box(x, -490, 196, 250 + i * 37 % 5 * 14, 6, "#2B2F63", "#1D2050"))),
                Near("town lights", -560, -330, 1000), Near("town lights", 430, -350, 1000),
                Pic("soft light", -600, 150, 1200),
                Pic("scenery/bough", 700, -110, 900),
            ],
            [
                Playing("moon", -600, 150, 560, 540, Pic("🌕", -600, 150, 560), [Pic("🌝", -600, 150, 560).Wobbles(9, .1f).Wobbles(9, .8f)]),
                Playing("rocket", "🚀", -420, -240, 330, rocket => rocket.Moves(-670, 190, .1f, .7f).Turns(45, .1f, .7f).Grows(.8f, .1f, .7f), Friend("mouse", -500, Pose.Wave, .55f, 40).Floating().Comes(.8f)),
                Playing("plane", "scenery/plane", -40, 250, 520, plane => plane.Moves(40, 270, .1f, 1.6f).Grows(1.5f, .1f, 1.6f)),
                Playing("owl", 620, 120, 460, 460, Friend("🦉", 620, Pose.Sit, 1.3f, -80).Floating(), Friend("🦉", 620, Pose.Cheer, 1.3f, -80).Floating()),
                Spot("star", 80, -210, 330, 320, Pic(Star, 80, -210, 330), Pic("soft light", 290, 280, 600).Comes(1), Pic(Star, 80, -210, 330).Moves(290, 280, .1f, 1).Grows(.65f, .1f, 1)),
            ],
            ("It's round, and we can see it at night. Where is the moon?", "moon"),
            ("It can fly to the moon. What is it?", "rocket"),
            ("It has two long wings and many windows. What is it?", "plane"),
            ("Who is awake at night? Hoo, hoo!", "owl"),
            ("It's small and yellow. Find the star.", "star"))
        .Opens(("pip surprised", "It's dark! Now stars can fly. What is in the sky?", View(Place.Hills, Mood.Night, 1.4f, -100, 60,
            Friend("pip", -330, Pose.PointUp, 1.5f, -450),
            Pic("soft light", 330, -100, 800),
            Pic(Star, 330, -160, 380).Bobs(0, 230, .2f, .5f).Bobs(0, 230, 1.3f, .5f))));
}
