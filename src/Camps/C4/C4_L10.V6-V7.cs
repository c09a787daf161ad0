/*
 * Builds two rounds of seven questions about the days of the week, both handed to AskOnPages. V6
 * shows an animal doing its day's activity in the wrong place, and its local function Wrong joins
 * that scene to the right one. V7 shows three things and asks which one Pip needs. There a day is
 * an index, with Monday as 0, and this one number picks the row in have and in week, the name in
 * names and the shirt that InColour gives her. The tables must therefore keep the same order, or a
 * question gets another day's answer.
 */
namespace Kestova.Camps;

// What belongs to which day.
public sealed partial class C4_L10
{
    // Everybody has the wrong day.
    public Node V6()
    {
        // The same waits node goes into the first view and into Instead, so Instead points at the
        // very figures on the page; a second copy built for it would not be on that page. The
        // right landscape has a fixed zoom of 1.3, so the positions in then are made for that and
        // not for zoom. The first view's height follows its own zoom: 1.2 gives 60 * 1.2 - 40 =
        // 32, and 1.5 gives 50.
        QuestionPage Wrong(string line, string others, string told, Place place, float zoom, Node waits, Backdrop right, params IReadOnlyList<IPiece?> then) =>
            ToRead(line, others, told, View(place, zoom, 0, 60 * zoom - 40, waits).Bare(place == Place.Library ? Furnishing.None : Furnishing.All),
                [new Instead { of = waits }, Landscape(right, 1.3f, 0, 60), .. then]);
        // The days go in steps of three, from Tuesday to Friday to Monday and so on to Saturday,
        // so each day is asked once and none follows its neighbour in the week. The day in
        // brackets has to fit what the animal does, such as swimming for Friday, and must not be
        // among the two other days named after it.
        return AskOnPages(Place.Park, "owl",
            Wrong("Not in the library, Bear! We sing on [Tuesday].", "Thursday, Sunday", "Tuesday sounds like la, la, la.", Place.Library, 1.2f,
                AsOne(Friend("owl", 190, Pose.Ears, 1, Feet), Friend("bear", -330, Pose.Sing, 1.1f, Feet)), new(Place.Theatre),
                Friend("bear", -520, Pose.Sing, 1.15f, Feet), Friend("pip", -60, Pose.Sing, 1.25f, Feet), Friend("red bird", 350, Pose.Sing, .8f, Feet), Pic("🎶", -290, 330, 230).Comes(.2f)),
            Wrong("Brrr! It's snowing, Fox! We swim on [Friday].", "Monday, Saturday", "Friday is wet from head to toe.", Place.Snow, 1.3f,
                Friend("fox", -230, Pose.Hold, 1.15f, Feet, "towel").Wears(Clothes.Bathing).Feels(Feeling.Scared).Trembles(.3f).Trembles(1.2f), new(Place.River),
                Near("pond", -200, -330, 1300), Friend("fox", -380, Pose.Swim, 1.2f, -330).Feels(Feeling.Laughs), Swimmer(250, 1, -380), Pic("💦", 130, 30, 230).Comes(.3f)),
            Wrong("Not on the fridge, Panda! We paint on [Monday].", "Friday, Sunday", "Monday has all the colours.", Place.Kitchen, 1.3f,
                AsOne(Near("fridge", 90, -60, 760), AsOne(Pic("🌈", 45, 60, 120), Pic("🌈", 142, 60, 120).Mirrored()),
                    Friend("panda", -330, Pose.Hold, 1.15f, Feet, "🖌️").FacingRight().Feels(Feeling.Proud)), new(Place.Garden),
                AsOne(Pic("🌈", -310, 130, 760), Pic("🌈", 310, 130, 760).Mirrored()), Friend("panda", -330, Pose.Paint, 1.25f, Feet)),
            Wrong("Watch out, Rabbit! We read on [Thursday].", "Tuesday, Saturday", "Shh! On Thursday we read.", Place.Park, 1.3f,
                AsOne(Pic("🥅", -130, -90, 760), Friend("rabbit", -130, Pose.Read, 1, Feet), Pic("⚽", 420, 30, 190).Moves(180, 60, .2f, 1.4f)), new(Place.Library),
                Friend("rabbit", -430, Pose.Read, 1.25f, Feet), Friend("owl", 0, Pose.Hush, 1.2f, Feet), Friend("mouse", 380, Pose.Read, 1.1f, Feet)),
            Wrong("Grandma is asleep, Mouse! She makes pancakes on [Sunday].", "Monday, Wednesday", "Sunday smells of pancakes.", Place.LivingRoom, 1.3f,
                AsOne(Pic("armchair", -380, -170, 560), Friend("grandma", -380, Pose.Sit, .85f, -290).Feels(Feeling.Asleep),
                    Pic("💤", -200, 110, 170), Friend("mouse", 330, Pose.Hold, 1, Feet, "🍽️").Feels(Feeling.Hungry)), new(Place.Kitchen) { Without = Furnishing.Stove },
                Friend("grandma", -400, Pose.Hold, 1.25f, Feet, PancakePan), Friend("mouse", 330, Pose.Eat, 1.1f, Feet, "🥞").Feels(Feeling.Yummy)),
            Wrong("Crash! Not in here, Fox! We play football on [Wednesday].", "Thursday, Friday", "Two balls in the net! Well done, Fox!", Place.LivingRoom, 1.5f,
                AsOne(Friend("fox", -400, Pose.Mouth, 1.1f, Feet).FacingRight().Feels(Feeling.Shy), Pic("lamp", 130, -220, 420).Turned(-70), Pic("⚽", 390, -320, 190)), new(Place.SchoolYard),
                Pic("🥅", 60, -130, 760), Friend("fox", -700, Pose.Cheer, 1.05f, Feet), Pic("⚽", -560, -330, 230).Moves(-60, -290, .1f, .5f), Pic("⚽", -560, -330, 230).Moves(230, -290, .4f, .5f)),
            Wrong("That's the bookcase, Bear! We go to the playground on [Saturday].", "Tuesday, Sunday", "Saturday goes up, and then it goes down.", Place.Room, 1.2f,
                AsOne(Near("bookcase", 60, -90, 760), Friend("bear", -330, Pose.Climb, .85f, Feet - 40).AtIt().Feels(Feeling.Happy)), new(Place.Meadow),
                Pic(Saturday, -200, 0, 860), Friend("bear", 330, Pose.Cheer, 1, Feet)));
    }

    // Each day somebody else has what she needs, and does something silly with it.
    public Node V7()
    {
        // Each stands around 0.
        Func<Node>[] have =
        [
            () => AsOne(Pic("🖌️", 0, -60, 470).Turned(-45), Friend("mouse", 0, Pose.Sit, .95f, -40).Meant().Feels(Feeling.Happy)).Bobs(0, 50, .5f).Bobs(0, 50, 1.6f),
            () => Friend("panda", 0, Pose.Eat, 1.05f, Feet, "🎤"),
            () => AsOne(Pic("⚽", 0, -255, 290), Friend("owl", 0, Pose.Sit, .9f, -190).Meant().Feels(Feeling.Proud)),
            () => Friend("bear", 0, Pose.Head, 1, Feet, wears: "📖"),
            () => AsOne(Friend("rabbit", 0, Pose.Stand, 1, Feet).Feels(Feeling.Hungry), Pic("🛟", 0, -240, 330).Floating()),
            () => AsOne(Pic("🛝", 0, -170, 460), Friend("zarir", -45, Pose.Sit, .52f, -90).Meant().Feels(Feeling.Asleep)),
            () => Friend("grandma", 0, Pose.Juggle, .95f, Feet, "🥞"),
        ];
        (string Line, string Reply, Place Where, Node Then)[] week =
        [
            ("It's Monday! What does Pip need?", "That's not a plane, Mouse! Oh, a blue pig!", Place.Hills,
                View(Place.Farm, Mood.Day, 1.4f, Friend(Dyed("🐖", "#4F8FFF"), 330, Pose.Stand, 1.4f, -420).Feels(Feeling.Surprised), Friend("pip", -300, Pose.Hold, 1.4f, -420, "🖌️").FacingRight())),
            ("It's Tuesday! What does Pip need?", "That's not an ice cream, Panda! Now the dogs are singing, too.", Place.Park,
                View(Place.Street, Mood.Night, 1.4f, Friend("pip", 0, Pose.Sing, 1.4f, -420), Friend("🐕", -560, Pose.Sing, 1.1f, -420), Friend("🐩", 560, Pose.Sing, 1.1f, -420))),
            ("It's Wednesday! What does Pip need?", "That's not an egg, Owl! Help, it's growing!", Place.Forest,
                View(Place.Snow, Mood.Day, 1.4f, Pic("⚽", 560, -250, 300).Grows(2.4f, .2f, 1.4f).Moves(260, 0, .2f, 1.4f).Turns(300, .2f, 1.4f), Friend("pip", -480, Pose.Run, 1.3f, -420).Feels(Feeling.Scared))),
            ("It's Thursday! What does Pip need?", "That's not a hat, Bear! It's raining, and Pip is still reading!", Place.Street,
                View(Place.Park, Mood.Rain, 1.4f, Friend("pip", -200, Pose.Read, 1.45f, -420), Friend("bear", 420, Pose.Hold, 1.3f, -420, "☂️"))),
            ("It's Friday! What does Pip need?", "That's not a doughnut, Rabbit! Up you go, Pip!", Place.Farm,
                View(Place.Sea, 2, 0, -20, Friend("pip", 0, Pose.Cheer, 1, 40).Meant().Bobs(0, 90, .3f).Bobs(0, 90, 1.2f), Pic("💦", -200, 70, 230), Pic("💦", 200, 70, 230), Pic("🐳", 0, -170, 640))),
            ("It's Saturday! What does Pip need?", "Wake up, Zarir! Careful, Pip, the elephant is next!", Place.Meadow,
                View(Place.Playground, Mood.Evening, 1.4f, Pic("🛝", -120, -130, 700), Friend("🐘", -190, Pose.Sit, 1.15f, -5).Meant(), Friend("pip", 480, Pose.Run, 1.2f, -420).FacingRight().Feels(Feeling.Laughs))),
            ("It's Sunday! What does Pip want?", "There's Grandma! Who can eat all these pancakes?", Place.Garden,
                View(Place.Kitchen, Mood.Day, 1.4f, AsOne(Enumerable.Range(0, 5).Select(i => Pic("🥞", 30 + i % 2 * 30, -270 + i * 140, 400).Floating())), Friend("grandma", -450, Pose.Laugh, 1.35f, -420), Friend("pip", 520, Pose.Hold, 1.2f, -420, "🍽️"))),
        ];
        // These are day indices in the order they are asked, so the round starts with Wednesday
        // and ends with Sunday. Keep each index from 0 to 6 here just once: the Then node of a day
        // is built once in week, and a repeated day would put that one node on two pages.
        int[] asked = [2, 4, 0, 5, 1, 3, 6];
        // Here day says what is asked and i only counts the pages. The third and the sixth page,
        // with i at 2 and 5, are in the evening; they ask for Monday and Thursday.
        return AskOnPages(Place.Hills, "fox", [.. asked.Select((day, i) =>
        {
            // The row holds ready nodes, while have holds functions. A thing is needed on three
            // pages, once as the answer and twice as a wrong choice, and needs a fresh node for
            // each: the brush stands on the pages of Monday, Wednesday and Friday.
            var (line, reply, where, then) = week[day];
            // The spot is named after the day its thing belongs to, and the page below takes
            // names[day] as its answer, so only the thing of the asked day matches. The things are
            // drawn around 0 and moved by At to the spot's x. At -230, 270 and 760 the spots, 460
            // wide, leave gaps of 40 and 30.
            Node Stands(int which, float x) => Spot(names[which], x, -120, 460, 540, AsOne(have[which]()).At(x, 0), []);
            // Adding 3 and 5 modulo 7 gives two days that differ from the asked one and from each
            // other. Wednesday, index 2, gets 5 and 0, the slide and the brush. The three are
            // zipped with three x positions below, and Zip would silently drop whatever has no
            // partner.
            int[] three = [.. Among(day, i, (day + 3) % 7, (day + 5) % 7)];
            // She holds up what day it is.
            return new QuestionPage(line, names[day], InColour(View(where, i % 3 == 2 ? Mood.Evening : Mood.Day, 1.3f,
            [
                Leaf(day, -720, 190, 350),
                Friend("pip", -720, Pose.Cheer, .95f, Feet).Feels(Feeling.Worried),
                .. three.Zip([-230f, 270, 760], Stands),
            ]), day), reply).Then(InColour(then, day));
        })]);
    }
}
