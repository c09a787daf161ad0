/*
 * Builds two quizzes about the days of the week, each as question pages handed to AskOnPages. V6
 * starts from a scene in the wrong place, with the missing day in brackets in its line, and holds
 * ready the right landscape and what is done there. V7 starts from a wish of Pip's with three
 * things to choose from, and follows it with a scene where the wish comes true. In V7 a day is a
 * number from 0, Monday, to 6, Sunday, and that number picks the line, the name, the thing and the
 * leaf, so those lists have to keep one order.
 */
namespace Kestova.Camps;

// What belongs to which day.
public sealed partial class C4_L10
{
    // Everybody has the wrong day.
    public Node V6()
    {
        // The height at which friends stand on open ground. Whoever sits or swims gets another
        // number in its place, such as -290 for Grandma in the armchair and -330 for Fox in the
        // pond.
        const float foot = -410;
        // The node in waits goes into the first view and into Instead, and it must be the same
        // object, because Instead names what is replaced. It is a single node, so a scene of
        // several pieces has to be wrapped in AsOne first. The view rises with the zoom: 1.2 gives
        // 60 * 1.2 - 40 = 32, and 1.5 gives 50. The library is shown without furnishing, other
        // places with all of it.
        QuestionPage Wrong(string line, string others, string told, Place place, float zoom, Node waits, Backdrop right, params IReadOnlyList<IPiece?> then) =>
            ToRead(line, others, told, View(new(place), zoom, 0, 60 * zoom - 40, waits).Bare(place == Place.Library ? Furnishing.None : Furnishing.All),
                [new Instead { of = waits }, Landscape(right, 1.3f, 0, 60), .. then]);
        // Each of the seven days is the bracketed answer on one page, and its two wrong days stand
        // in the next string, parted by a comma. A new line must not name its own answer there.
        // What is done on a day has to agree with the week told in the other scenes, for instance
        // swimming on Friday.
        return AskOnPages(Place.Park, "owl",
            Wrong("Not in the library, Bear! We sing on [Tuesday].", "Thursday, Sunday", "Tuesday sounds like la, la, la.", Place.Library, 1.2f,
                AsOne(Friend("owl", 190, Pose.Ears, 1, foot), Friend("bear", -330, Pose.Sing, 1.1f, foot)), new(Place.Theatre),
                Friend("bear", -520, Pose.Sing, 1.15f, foot), Friend("pip", -60, Pose.Sing, 1.25f, foot), Friend("red bird", 350, Pose.Sing, .8f, foot), Pic("🎶", -290, 330, 230).Floating().Comes(.2f)),
            Wrong("Brrr! It's snowing, Fox! We swim on [Friday].", "Monday, Saturday", "Friday is wet from head to toe.", Place.Snow, 1.3f,
                Friend("fox", -230, Pose.Hold, 1.15f, foot, "towel").Wears(Clothes.Bathing).Feels(Feeling.Scared).Trembles(.3f).Trembles(1.2f), new(Place.River),
                Near("pond", -200, -330, 1300), Friend("fox", -380, Pose.Swim, 1.2f, -330).Feels(Feeling.Laughs), Swimmer(250, 1, -380), Pic("💦", 130, 30, 230).Floating().Comes(.3f)),
            Wrong("Not on the fridge, Panda! We paint on [Monday].", "Friday, Sunday", "Monday has all the colours.", Place.Kitchen, 1.3f,
                AsOne(Near("fridge", 90, -60, 760), AsOne(Pic("🌈", 45, 60, 120).Floating(), Pic("🌈", 142, 60, 120).Floating().Mirrored()),
                    Friend("panda", -330, Pose.Hold, 1.15f, foot, "🖌️").FacingRight().Feels(Feeling.Proud)), new(Place.Garden),
                AsOne(Pic("🌈", -310, 130, 760).Floating(), Pic("🌈", 310, 130, 760).Floating().Mirrored()), Friend("panda", -330, Pose.Paint, 1.25f, foot)),
            Wrong("Watch out, Rabbit! We read on [Thursday].", "Tuesday, Saturday", "Thursday whispers.", Place.Park, 1.3f,
                AsOne(Pic("🥅", -130, -90, 760), Friend("rabbit", -130, Pose.Read, 1, foot), Pic("⚽", 420, 30, 190).Floating().Moves(180, 60, .2f, 1.4f)), new(Place.Library),
                Friend("rabbit", -430, Pose.Read, 1.25f, foot), Friend("owl", 0, Pose.Hush, 1.2f, foot), Friend("mouse", 380, Pose.Read, 1.1f, foot)),
            Wrong("Grandma is asleep, Mouse! She makes pancakes on [Sunday].", "Monday, Wednesday", "Sunday smells of pancakes.", Place.LivingRoom, 1.3f,
                AsOne(Pic("armchair", -380, -170, 560), Friend("grandma", -380, Pose.Sit, .85f, -290).Feels(Feeling.Asleep).Floating(),
                    Pic("💤", -200, 110, 170).Floating(), Friend("mouse", 330, Pose.Hold, 1, foot, "🍽️").Feels(Feeling.Hungry)), new(Place.Kitchen) { Without = Furnishing.Stove },
                Friend("grandma", -400, Pose.Cook, 1.25f, foot), Friend("mouse", 330, Pose.Eat, 1.1f, foot, "🥞").Feels(Feeling.Yummy)),
            Wrong("Crash! Not in here, Fox! We play football on [Wednesday].", "Thursday, Friday", "Wednesday has two balls in the net.", Place.LivingRoom, 1.5f,
                AsOne(Friend("fox", -400, Pose.Mouth, 1.1f, foot).FacingRight().Feels(Feeling.Shy), Pic("lamp", 130, -220, 420).Turned(-70), Pic("⚽", 390, -320, 190)), new(Place.SchoolYard),
                Pic("🥅", 60, -130, 760), Friend("fox", -700, Pose.Cheer, 1.05f, foot), Pic("⚽", -560, -330, 230).Moves(-60, -290, .1f, .5f), Pic("⚽", -560, -330, 230).Moves(230, -290, .4f, .5f)),
            Wrong("That's the bookcase, Bear! We go to the playground on [Saturday].", "Tuesday, Sunday", "Saturday goes up, and then it goes down.", Place.Room, 1.2f,
                AsOne(Near("bookcase", 60, -90, 760), Friend("bear", -330, Pose.Climb, .85f, foot - 40).AtIt().Feels(Feeling.Happy)), new(Place.Meadow),
                Pic("pip on Saturday", -200, 0, 860), Friend("bear", 330, Pose.Cheer, 1, foot)));
    }

    // Each day she looks for the right place, and there are always two wrong ones.
    public Node V7()
    {
        // Friends stand at foot. The other number is no ground line: it is the height handed to
        // the three Spots, while the things in them bring their own heights.
        const float foot = -400, floor = -60;
        // Used twice, under the microphone in the question and under Pip in Tuesday's answer, so
        // she sings on the stage that was offered. There she stands at -290, which is 110 above
        // foot.
        static Node Stage() => AsOne(Scenic.Plank(0, -300, 420, 70), Scenic.Plank(0, -345, 470, 50));
        // Each thing stands around 0.
        Node Easel() => Near("easel", 0, -140, 520);
        // Like its neighbours it builds new nodes on each call and is drawn round x = 0, because
        // Stands calls it anew and then moves the result to its column. A thing drawn off the
        // middle would miss its Spot.
        Node Microphone() => AsOne(Stage(), Scenic.Box(0, -170, 18, 230, 8, "#5C6F92"), Pic("🎤", 0, -10, 230).Turned(45).Floating());
        Node Goal() => AsOne(Pic("🥅", 0, -160, 560), Pic("⚽", 60, -330, 170));
        Node Books() => AsOne(Near("bench", 0, -270, 480), Pic("📚", 0, -110, 290).Floating());
        Node Pool() => Near("pond", 0, -290, 640);
        Node Slide() => Pic("🛝", 0, -110, 600);
        Node House() => Pic("🏡", 0, -130, 560);
        (string Line, Place Where, Func<Node> Thing, Pose Looks, Node[] Then)[] week =
        [
            ("It's Monday, and Pip wants to paint the sky.", Place.Hills, Easel, Pose.PointUp,
                [AsOne(Pic("🌈", -240, 190, 590).Floating(), Pic("🌈", 240, 190, 590).Floating().Mirrored()).Comes(.3f), Friend("pip", 60, Pose.Paint, 1.15f, foot)]),
            ("It's Tuesday. The birds are waiting for her song.", Place.Forest, Microphone, Pose.Listen,
                [Stage(), Friend("pip", 0, Pose.Sing, 1.1f, -290).Floating(), Friend("🐦", -220, Pose.Sing, .8f, foot), Friend("red bird", 220, Pose.Sing, .8f, foot), Pic("🎶", 190, 260, 190).Floating().Comes(.3f)]),
            ("It's Wednesday! Where is the ball, Pip?", Place.Park, Goal, Pose.Shrug,
                [Pic("🥅", 60, -130, 640), Friend("pip", -210, Pose.Kick, 1.1f, foot).FacingRight(), Pic("⚽", -90, -350, 170).Moves(100, -110, .1f, .4f)]),
            ("It's Thursday. Shh! Where can Pip read?", Place.Garden, Books, Pose.Hush,
                [Near("bench", 0, -270, 520), Friend("pip", -110, Pose.Read, 1.05f, foot), Friend("owl", 150, Pose.Read, .95f, foot)]),
            ("It's Friday. Pip wants to be as wet as a fish!", Place.Meadow, Pool, Pose.Jump,
                [Swimmer(0, 1.25f, -330), Pic("💦", 220, -40, 230).Floating().Comes(.2f), Friend("🐠", 260, Pose.Jump, .7f, -210).Floating()]),
            ("It's Saturday. Up the ladder, Pip, and down again!", Place.SchoolYard, Slide, Pose.Cheer,
                [Pic("pip on Saturday", 0, -20, 800), Friend("mouse", 280, Pose.Cheer, .9f, foot)]),
            ("It's Sunday! Who makes a cake for us all?", Place.Street, House, Pose.Think,
                [Friend("grandma", -130, Pose.Hold, 1, foot, "🎂"), Friend("pip", 200, Pose.Clap, 1, foot)]),
        ];
        // A different order from the week's, so that no day is asked right after its eve. Each
        // number from 0 to 6 comes once, and that matters: the Then nodes are built once with the
        // table, and a day named twice would put the same nodes on two pages.
        int[] asked = [2, 4, 0, 5, 1, 3, 6];
        return AskOnPages(Place.Hills, "fox", [.. asked.Select((day, i) =>
        {
            var (line, where, _, looks, _) = week[day];
            // Columns for the three things. They lie 510 and 500 apart, wider than a Spot's 430,
            // so the Spots don't overlap, and Pip keeps the left side at -740.
            float[] xs = [-250, 260, 760];
            // Spot wants two pictures of the thing, and Thing is called once for each, so they are
            // separate nodes. The Spot's name comes from names[which], the same list that gives
            // the page its answer.
            Node Stands(int which, float x) => Spot(names[which], x, floor, 430, 560, AsOne(week[which].Thing()).At(x, 0), AsOne(week[which].Thing()).At(x, 0));
            // She swims in the sea, and Grandma's cake is in her house.
            var found = day switch { 4 => Place.Sea, 6 => Place.LivingRoom, _ => where };
            // Draws both the question and its answer, so the two share the light, the colour and
            // the side to which the view is moved. Saturday and Sunday, 5 and 6, are in the
            // evening. The side changes from page to page: an even i gives -200, an odd one 200.
            Node Seen(Place place, float zoom, params IEnumerable<IPiece?> there) => InColour(View(new(place, day > 4 ? Mood.Evening : Mood.Day), zoom, i % 2 * 400 - 200, 60, there).Bare(), day);
            // The steps 0, 3 and 5 differ within a week of seven, so the wrong days are never the
            // right one nor each other. Wednesday, 2, gets 5 and 0, which are Saturday and Monday.
            int[] three = [.. Among(day, i, (day + 3) % 7, (day + 5) % 7)];
            // Zip pairs each of the three days with a column, from left to right. The answer is
            // nearer, at 1.6 instead of 1.3, and its pieces are grouped first so that they grow
            // and rise together.
            return new QuestionPage(line, names[day], Seen(where, 1.3f, [Friend("pip", -740, looks, 1.1f, foot).FacingRight(), .. three.Zip(xs, Stands)]))
                .Then(Seen(found, 1.6f, AsOne(week[day].Then).At(0, 80).Sized(1.25f), Leaf(day, 660, 330, 420)));
        })]);
    }
}
