/*
 * Holds a lesson of eight scenes, V1 to V8, about what Pip does on each day, from a song and a
 * story to games with cards. Nearly all of it is drawn from one table, week, where a day is its
 * index from 0 for Monday to 6 for Sunday. From it come the pictures, places, lines and colours,
 * the words for V3 and V6, and the cards and answers of the drag games. V5 and V8 first fill a
 * part object with cards, places and questions, and then build the scene around its lists, so that
 * order has to stay.
 */
namespace Kestova.Camps;

/// <summary>Pip has something nice to do every day, and on Sunday everybody wants to come to Grandma's.</summary>
public sealed class C4_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From Monday to Sunday", "📅");

    /// <summary>
    /// Eight places for the eight scenes, in their order: the first is the meadow of V1's song, the
    /// fifth the living room that V5 sets itself. Hosts has eight entries too, and the two lists
    /// should change together.
    /// </summary>
    public override Place[] Places => [Place.Meadow, Place.Room, Place.Classroom, Place.Street, Place.LivingRoom, Place.Library, Place.Playground, Place.Room];

    public override string[] Hosts => ["mei", "pip", "pip", "rabbit", "pip", "owl", "fox", "grandma"];

    /// <summary>
    /// The index is the day, and code below relies on it: 5 gets the slide and 6 gets Grandma. The
    /// Day texts also serve as card names and are repeated by hand in the answers of V7 and V8, so
    /// a changed spelling must be changed there as well.
    /// </summary>
    static readonly (string Day, Sprite Picture, Place Place, string Line, Color Color)[] week =
    [
        ("Monday", "🎨", Place.Classroom, "On Monday I paint.", "#FF7F7F"), ("Tuesday", "🎵", Place.Theatre, "On Tuesday I sing.", "#FF9F4A"), ("Wednesday", "⚽", Place.Park, "On Wednesday I play football.", "#F2B705"),
        ("Thursday", "📚", Place.Library, "On Thursday I read a book.", "#5CCB72"), ("Friday", "🏊", Place.Beach, "On Friday I swim.", "#4FA3FF"), ("Saturday", "🛝", Place.Playground, "On Saturday I go to the playground.", "#7D74E8"),
        ("Sunday", "👵🏻", Place.LivingRoom, "On Sunday I visit Grandma.", "#E872B5"),
    ];

    /// <summary>
    /// Question i belongs to week[i]. Both lists must stand above words, since static fields are
    /// filled from top to bottom and Zip would otherwise meet a null. Zip also stops at the shorter
    /// list, so a day without a question would silently drop out of words.
    /// </summary>
    static readonly string[] asked =
        ["When do I paint?", "When do I sing?", "When do I play football?", "When do I read a book?", "When do I swim?", "When do I go to the playground?", "When do I visit Grandma?"];

    // Who sees the picture says the day.
    static readonly Word[] words = [.. week.Zip(asked, (d, question) => new Word(d.Day, d.Picture, d.Line, question))];

    /// <summary>
    /// All sizes follow from the width. At 560 the leaf is 308 high, and the coloured strip is 84
    /// high with its middle at 112, so it ends at 154, just at the upper edge.
    /// </summary>
    static Node Leaf(int day, float x, float y, float width) => Panel(week[day].Day, x, y, width, width * .55f, Color.White,
        Flat("top", 0, width * .2f, width, width * .15f, week[day].Color, width * .07f), Text(week[day].Day, width * .17f, 0, -width * .05f, width - 20, weight: 800));

    public Node V1() => Song("mei", "ring",
        ("Monday, Tuesday, come and play,", Days(0, 1)), ("Wednesday, Thursday, every day!", Days(2, 3)),
        ("Friday, Saturday, jump with me,", Days(4, 5)), ("Sunday is for you and me!", Page(Place.Meadow, new Confetti(), Leaf(6, 0, 230, 560).Grows(1.15f, .5f, .4f), Friend("pip", -520, Pose.Cheer), Friend("grandma", 0, Pose.Cheer, .72f), Friend("mei", 520, Pose.Cheer))));

    /// <summary>
    /// The leaves come at .2 and 1.2, in the order in which the song names them, while both
    /// pictures are there from the start.
    /// </summary>
    static Node Days(int one, int two) => Page(Place.Meadow, Leaf(one, -400, 240, 560).Comes(.2f), Leaf(two, 400, 240, 560).Comes(1.2f),
        Figure(week[one].Picture, -400, -90, 260), Figure(week[two].Picture, 400, -90, 260), Friend("mei", 0, Pose.Cheer));

    // What Pip does stands beside her, and the day's leaf hangs over it.
    public Node V2()
    {
        // One entry for each day, read by index, so it needs seven. Monday's null means that Pip
        // paints alone.
        string?[] with = [null, "mouse", "fox", "owl", "panda", "rabbit", "grandma"];
        // Friends start at 1200 or beyond and walk in. On Saturday the leaf hangs at 640 over the
        // slide, so the friend stops at 60 instead of 630. Sunday has no big picture, because
        // Grandma herself walks to that spot, with Fox and Bear behind her.
        return Story([.. week.Select((d, i) => (i == 6 ? "On Sunday I visit Grandma. And everybody comes, too!" : d.Line, Page(d.Place, [Leaf(i, i == 5 ? 640 : 100, 315, 460), i == 6 ? null : i == 5 ? Slide() : Big(d.Picture, 100, -50, 400).Comes(.8f),
            Friend("pip", -560, i % 2 == 0 ? Pose.Cheer : Pose.Point, 1.05f), with[i] is { } friend ? Friend(friend, 1200, size: i == 6 ? .85f : 1).Walks(i > 4 ? 60 : 630, .5f).Does(Pose.Cheer, 2.4f) : null,
            .. i == 6 ? new[] { Friend("fox", 1300, size: .8f).Walks(400, 2), Friend("bear", 1500, size: .8f).Walks(760, 2.2f) } : []]))) ]);
    }

    // The playground has one already, and this one stands before it.
    static Node Slide() => Big("🛝", 640, -130, 450);

    public Node V3() => TellAndAsk(words);

    /// <summary>
    /// Written by hand and not taken from week, so painting on Monday and swimming on Friday must
    /// be kept in step with the table.
    /// </summary>
    public Node V4() => Dialogue(
        ("rabbit", "Pip, can you play with me on Monday?", "🎨"), ("pip", "No, I can't. On Monday I paint.", "🎨"),
        ("rabbit", "And on Friday?", "🏊"), ("pip", "On Friday I swim. Come to Grandma's on Sunday!", "👵🏻"),
        ("rabbit", "Can Fox come, too?", "🦊"), ("pip", "Yes, he can!", "👍"),
        ("rabbit", "And Bear, and Panda, and Mouse, and Owl?", "👀"), ("pip", "Oh! Grandma needs a very big cake!", "🎂"));

    public Node V5()
    {
        int[] order = [0, 4, 2, 6, 3, 5, 1];
        // Ties a card to its gap, as both get their type here. It counts on seven enum members in
        // a row from i1.
        static Item.ItemType Type(int day) => Item.ItemType.i1 + day;
        Item[] cards = [.. week.Select((d, i) => DragCard(d.Day, 236, 130, longest: 9).Add(new Item { itemType = Type(i) }))];
        // The intro count is 6 though there are seven day pages: Next compares it with sectionNo +
        // 1, so at section 5 the step to Sunday also leads on to the practice once Sunday's clip
        // is over.
        var part = new C4_L10_V5
        {
            introSectionCount = week.Length - 1, isGlad = true, cards = cards, answerTypeList = [.. order.Select(Type)],
            itemTranforms = [.. cards.Select(c => Home(c.Node))],
            target_objs = [.. order.Select(day => Later(Panel($"place {week[day].Day}", 0, 150, 960, 440, Color.White, Pic(week[day].Picture, -250, 0, 370), Gap("gap", 330, 180).At(230, 0).Add(new Slot { acceptedItemType = Type(day) }).Node)))],
        };
        // Seven lines for the day pages come first, then seven questions in the order of the
        // practice. The part looks up a clip by its section number, so the lines must match the
        // pages.
        Tell(part, [.. week.Select(d => d.Line), .. order.Select(day => asked[day])]);
        return On(Place.LivingRoom, Scene(part, [.. week.Select((d, i) => Page(d.Place, i == 6 ? Friend("grandma", 330, Pose.Wave, .85f) : i == 5 ? Slide() : Big(d.Picture, 330, -60, 450), Leaf(i, i == 5 ? 640 : 330, 310, 480), Friend("pip", -430, i % 2 == 0 ? Pose.Point : Pose.Cheer, 1.2f))),
            Later(Group("excercise", 0, 0, 1800, 800, [.. part.target_objs, Group("homes", 0, -215, 1800, 130, [new Row { Spacing = new(14, 0) }, .. part.itemTranforms])]))]));
    }

    public Node V6() => ReadTheCard(words);

    /// <summary>
    /// The second text of each pair has to be a Day from week, letter for letter, since that is the
    /// name the cards get.
    /// </summary>
    public Node V7() => FindSeveral(new CardQuizPart(), [.. week.Select(d => (d.Day, d.Picture))],
        ("It's Wednesday! What do I play?", "Wednesday"), ("It's Friday. Splash! What do I do?", "Friday"), ("It's Monday. I need a brush!", "Monday"), ("It's Saturday. Wheee! Where am I?", "Saturday"),
        ("Tomorrow is Sunday! Who makes a cake for us?", "Sunday"), ("It's Thursday. Shh! I'm in the library.", "Thursday"), ("It's Tuesday. La, la, la!", "Tuesday"));

    // The week is empty, and over it hang three pictures without a day.
    public Node V8()
    {
        // A place is 244 wide, which leaves a gap of 10. Seven of them run from -762 to 762 around
        // the middle.
        const float step = 254;
        // Monday, Friday and Sunday are each asked for twice, once for a number and once for a
        // picture, so a card has to go back after use.
        var part = new C4_L10_V8 { initIntroStr = "Put the days in their places!", dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        // Inside V8 this name hides the type Place, which is why the backdrop below has to say
        // Engine.Place.
        Node Place(string name, int day, float x, float y, params Node[] with)
        {
            var place = Gap(name, 244, 130).At(x, y);
            foreach (var piece in with) place.Add(piece);
            // Shows the day that belongs here, whichever card is brought. It is as large as the
            // gap and added last, so it covers the number.
            place.Add(Later("right", Panel("day", 0, 0, 244, 130, week[day].Color, new Springy(), Text(week[day].Day, 45, 0, 0, 240, color: Color.White, weight: 800))));
            return place;
        }
        // Not a list yet: the nodes are made when it is spread into PlacesFor. Going through it a
        // second time would make a second set.
        var numbers = week.Select((_, i) => Place($"day {i + 1}", i, (i - 3) * step, -40, Text($"{i + 1}", 76, 0, 0, 200, weight: 800)));
        // Picture 1 is Monday, 2 is Friday and 3 is Sunday. The days and the columns are repeated
        // where the pictures are drawn, and both must change together.
        Node[] pictures = [.. new[] { 0, 4, 6 }.Select((day, i) => Place($"picture {i + 1}", day, -380 + i * 380, 130))];
        PlacesFor(part, [.. numbers, .. pictures]);
        part.dragItems = [.. week.Select(d => new Card { _identifier = d.Day })];
        part.dragItemList = [.. week.Select(d => DragCard(d.Day, 244, 130, longest: 9))];
        // Each answer is a card's identifier, a comma and a place's name. The order counts: "One
        // place is empty!" is true only after the other six numbers have been asked.
        part.problems =
        [
            Ask("The week begins with this day. Put it on number one.", "Monday,day 1"), Ask("What day comes after Monday?", "Tuesday,day 2"), Ask("The last day of the week is number seven. What is it?", "Sunday,day 7"),
            Ask("What day comes before Sunday?", "Saturday,day 6"), Ask("And what day comes before Saturday?", "Friday,day 5"), Ask("What day comes after Tuesday?", "Wednesday,day 3"), Ask("One place is empty! What day is it?", "Thursday,day 4"),
            Ask("Pip paints. What day is it?", "Monday,picture 1"), Ask("Pip visits Grandma. What day is it?", "Sunday,picture 3"), Ask("And when does Pip swim?", "Friday,picture 2"),
        ];
        // Mixes the cards without a random number. Since 3 and 7 share no factor, i * 3 % 7 gives
        // each column once: from the left Monday, Saturday, Thursday, Tuesday, Sunday, Friday,
        // Wednesday.
        return Closing(Scene(part, [new Backdrop(Engine.Place.Paper), .. new[] { 0, 4, 6 }.Select((day, i) => Pic(week[day].Picture, -380 + i * 380, 310, 210)),
            Group("places", 0, 0, 0, 0, part.slotItemList), Group("days", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i * 3 % 7 - 3) * step, -240)))]));
    }
}
