/*
 * Builds two scenes about weight and price: V6 has an answer put together from three words, and V7
 * tells of a cake that gets lighter and cheaper. V6 turns a table of questions into the data of
 * its part, where each row brings a page for the question, a page for what follows, and its own
 * last words. The word buttons come from m_btn, and ShowsItsWord on that model gives a button its
 * place and its picture on the first frame. It finds the picture by name among the children V6
 * gave the model, so the names in both have to agree.
 */
namespace Kestova.Camps;

// What it weighs, and what it costs.
public sealed partial class C9_L14
{
    /// <summary>
    /// Page and Then of a row come from Both with the same place, reading and price. So the picture
    /// after the answer differs only in what lies on the scales and in who stands beside them.
    /// </summary>
    public Node V6()
    {
        // Whoever stands here on the left needs 470 as the last argument of Both. The scales are
        // drawn at -330, so they come to 140; with the usual -45 they are at -375 and leave the
        // right side free.
        const float left = -480;
        // It lies on the scales, and its price hangs there, so that only the question tells what is wanted. Whoever buys it stands on the right or on the left.
        static Node Both(Backdrop place, string reading, string price, Node thing, Node buys, float scales = -45) =>
            Sentences.BesideWords(place, [AsOne(thing, Scales(reading, -330, -190, 760), PriceTag(price, -15, -115, 120)).At(scales, 0), buys]);
        static Node Who(string who, Pose pose, Feeling feeling = Feeling.None, float x = 325) => Friend(who, x, pose, 1.45f, -430).Feels(feeling);
        // Half the width less 15 puts the lower edge of a square picture at -15, however large it
        // is: 540 gives a middle of 255, and 520 gives 245.
        static Node Lies(Sprite thing, float width) => Pic(thing, -330, width / 2 - 15, width);
        // With taken, i > 3 leaves out the last two of the six, at (-230, 230) and (-330, 350).
        // The page then draws two smaller ones beside Mei's head, so the number stays the same. A
        // null among the pieces draws nothing.
        static Node Cherries(bool taken) => AsOne(new[] { (-530, 90), (-130, 90), (-330, 90), (-430, 230), (-230, 230), (-330, 350) }
            .Select((at, i) => taken && i > 3 ? null : Pic("🍒", at.Item1, at.Item2, 230)));
        // Rows of 4, 3, 2 and 1 make the ten eggs of the question. With peeps the second in the
        // row of two is a chick, in the same spot.
        static Node Eggs(bool peeps) => AsOne(new[] { (4, 80), (3, 195), (2, 310), (1, 425) }.SelectMany(row => SideBySide(row.Item1, 130).Select((x, i) =>
            Pic(peeps && row.Item1 == 2 && i == 1 ? "🐣" : "🥚", x - 330, row.Item2, 190))));
        (string Question, string First, string Second, string Last, string[] Among, string Said, Node Page, Node Then)[] asked =
        [
            ("How much do the cherries cost?", "They", "cost", "$5.50", ["$5.50", "one kilo", "half a kilo"], "They cost five dollars and fifty cents.",
                Both(new(Place.Market), "500 g", "$5.50", Cherries(false), Who("mei", Pose.Stand)),
                Both(new(Place.Market), "500 g", "$5.50", Cherries(true), AsOne(Who("mei", Pose.Head), Pic("🍒", 160, 0, 170), Pic("🍒", 540, 0, 170)))),
            ("How much does the melon weigh?", "It", "weighs", "two kilos", ["$2.75", "two kilos", "a hundred grams"], "It weighs two kilos.",
                Both(new(Place.Beach, Mood.Evening), "2 kg", "$1", Lies("🍈", 540), Who("pip", Pose.Stand, x: left), 470),
                Both(new(Place.Beach, Mood.Evening), "2 kg", "$1", AsOne(Lies("🍈", 540), Pic("🕶️", -330, 250, 330).Comes(.3f)), Who("pip", Pose.Cheer, x: left), 470)),
            ("How much do ten eggs cost?", "They", "cost", "$2.60", ["ten dollars", "$2.60", "six hundred grams", "ninety cents"], "They cost two dollars and sixty cents.",
                Both(new(Place.Farm), "600 g", "$2.60", Eggs(false), Who("🐔", Pose.Stand)),
                Both(new(Place.Farm), "600 g", "$2.60", Eggs(true), Who("🐔", Pose.Cheer))),
            ("How much does the bread weigh?", "It", "weighs", "half a kilo", ["ten dollars", "two kilos", "half a kilo"], "It weighs half a kilo.",
                Both(new(Place.Shop, Mood.Evening), "500 g", "$2", Lies(HalfLoaf, 520), Who("mouse", Pose.Stand, Feeling.Hungry, left), 470),
                Both(new(Place.Shop, Mood.Evening), "500 g", "$2", Lies(HalfLoaf, 520), Friend("mouse", left, Pose.Eat, 1.45f, -430, HalfLoaf), 470)),
            ("What's the price of the nuts? How much does the bag cost?", "It", "costs", "$2.75", ["ninety cents", "one kilo", "ten dollars", "$2.75"], "It costs two dollars and seventy-five cents.",
                Both(new(Place.Park, Mood.Snow), "1 kg", "$2.75", Lies("sack", 500), Friend("🐿️", 420, Pose.Stand, 1.3f, -430)),
                Both(new(Place.Park, Mood.Snow), "1 kg", "$2.75", AsOne(Lies("sack", 500), Pic(Heap("🌰"), 760, -300, 330).Comes(.2f)), Who("🐿️", Pose.Cheer))),
            ("And how much does one small lemon weigh?", "It", "weighs", "a hundred grams", ["$5.50", "a hundred grams", "one kilo"], "It weighs a hundred grams.",
                Both(new(Place.Street, Mood.Night), "100 g", "25¢", Lies("🍋", 330), Who("fox", Pose.Stand, Feeling.Hungry, left), 470),
                Both(new(Place.Street, Mood.Night), "100 g", "25¢", Lies("🍋", 330), Who("fox", Pose.Nose, Feeling.Sour, left), 470)),
        ];
        // These two lists serve each question, and the third comes from its row. The answer is
        // three positions: "It", "weighs", "two kilos" for the melon gives 0, 3 and 1.
        // Array.IndexOf gives -1 for a word that isn't in its list, so the spelling in a row has
        // to be exactly the same.
        string[] first = ["It", "They"], second = ["cost", "costs", "weigh", "weighs"];
        const float x = 330, y = -10;
        var part = new C9_L14_V6
        {
            m_btn = Sentences.WordModel(50).With(new ShowsItsWord(), Later("one", Pic("🍎", 0, 0, 100)), Later("several", Pic(Heap("🍎"), 0, 0, 100)), Later("scales", Pic(Weighing, 0, 0, 125)), Later("price", PriceTag("$", 0, 0, 60))),
            s_parent = Group("sentence", x, y, 1450, 960),
            data =
            [
                .. asked.Select(a => new C9_L14_V6_Data
                {
                    s_obj = Sentences.OnStage(a.Page, a.Then, x, y),
                    question = a.Question,
                    text = first,
                    text1 = second,
                    text2 = a.Among,
                    answer = [Array.IndexOf(first, a.First), Array.IndexOf(second, a.Second), Array.IndexOf(a.Among, a.Last)],
                    sound = Spoken(a.Question),
                    audio = Spoken(a.Said),
                }),
            ],
        };
        // Reads the button and the pages back from the part, so m_btn and data have to be filled
        // before this.
        return On(Place.Shop, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    /// <summary>
    /// Weight and price go together here: the whole cake has 1 kg and $6, and after Panda's meal
    /// HalfCake has 500 g and $3. The spoken lines name the same numbers, so a change to one means
    /// a change to the others.
    /// </summary>
    public Node V7()
    {
        // From near, everybody stands behind the counter.
        static Node Near(params IEnumerable<IPiece?> with) => View(Place.Shop, 1.5f, 0, 60, with);
        static Node Cake(Sprite cake, float x) => Pic(cake, x, 40, 560).Floating();
        return Story(
            ([("grandma", "How much does that cake weigh?")], Page(Place.Shop, [Friend("grandma", -600, Pose.Point, 1.1f), .. Stall(250, Pose.Stand, Feeling.Happy, ("🎂", -335, 400))])),
            ([($"{Seller} friendly", "One kilo, madam.")], Near(Friend(Seller, -430, Pose.Point, 1.1f), OnTable(), InPan("1 kg", 300, -160, 660, "🎂", 520, .45f))),
            ([("grandma", "And how much does it cost?")], Near(Friend("grandma", -440, Pose.Think, 1.25f), Friend("panda", 1100, Pose.Stand, 1.3f).Moves(720, Ground, .5f, .8f),
                OnTable(), Cake("🎂", 190))),
            ([(Seller, "Six dollars.")], Page(Place.Shop, [Sign("$6", 280, 350, 190), .. Stall(-200, Pose.Count, Feeling.None, ("🎂", 335, 400)),
                Friend("panda", 640, Pose.Mouth, 1.15f).Feels(Feeling.Hungry)])),
            ([("panda chews", "Now it weighs half a kilo.")], Near(Friend("panda", 330, Pose.Eat, 1.6f, holds: "🍰").Feels(Feeling.Yummy), OnTable(),
                InPan("500 g", -380, -160, 660, HalfCake, 520, .45f))),
            ([($"{Seller} surprised", "Then it's half price, too! Three dollars.")], Page(Place.Shop, [Sign("$3", 200, 100, 190), .. Stall(-120, Pose.Cheer, Feeling.Surprised, (HalfCake, -270, 400)),
                Friend("grandma", 660, Pose.Laugh, 1.1f)])),
            ([("fox hungry", "Wait a minute. I can help with that price!")], Near(Friend("fox", -1200, Pose.Run, 1.3f).Moves(-420, Ground, .1f, .7f),
                Friend("panda", 640, Pose.Laugh, 1.4f), OnTable(), Cake(HalfCake, 190))));
    }
}

/// <summary>A word on a large button with a picture of what it is about. Many words are smaller, and have none.</summary>
public sealed class ShowsItsWord : Component
{
    bool isLaidOut;

    /// <summary>
    /// V6 can't do this itself, as it has only the model. The place depends on how many buttons are
    /// in the list and on the idx of this one.
    /// </summary>
    protected override void OnFrame()
    {
        if (isLaidOut) return;
        isLaidOut = true;
        // The button counts itself, so words is at least 1 and can be divided by. Children without
        // this component, which may share the parent, aren't counted.
        var (words, word) = (Node.Parent!.Children.Count(c => c.Get<ShowsItsWord>() is not null), Node.Name);
        // Up to three words get rows of 235, and four get 740 / 4 = 185. Four then stand at
        // -277.5, -92.5, 92.5 and 277.5 around the middle at 45, and a button is 14 lower than its
        // row, which leaves a gap.
        var high = Math.Min(235, 740f / words);
        (Node.AnchorMin, Node.AnchorMax) = (new(.5f), new(.5f));
        (Node.Position, Node.Size) = (new(362, 45 + (Node.Get<C_Btn_Sel>()!.idx - (words - 1) / 2f) * high), new(500, high - 14));
        // From five words on a row has at most 148, too little for a picture and large text. The
        // lists in V6 have four words at most.
        if (words > 4) return;
        // Whatever no case catches gets the price tag: "cost", "$5.50", "ninety cents". "half a
        // kilo" and "a hundred grams" get the scales. A new word for a weight needs "kilo" or
        // "gram" in it, or a case of its own here.
        var picture = Node[word is "It" ? "one" : word is "They" ? "several" : word.StartsWith("weigh", StringComparison.Ordinal) || word.Contains("kilo") || word.Contains("gram") ? "scales" : "price"];
        picture.Show();
        (picture.Scale, picture.Position) = (new(1.5f), new(-165, 0));
        // The text starts at 34 percent of the button's 500, which leaves 170 on the left for the
        // picture at -165.
        var text = Node["Txt"];
        (text.AnchorMin, text.Position, text.Size) = (new(.34f, 0), default, new(-20, 0));
        (text.Get<Label>()!.FontSize, text.Get<Label>()!.Wrap) = (66, true);
    }
}
