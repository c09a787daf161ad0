/*
 * Builds two pages on which drinks are dragged to thirsty guests: a bar in V2 and a picnic in V8.
 * Each method keeps its content in a local table, asked, with one row per question, and derives
 * questions and guests from it, so the order of rows is the order of questions. V2 gives each
 * guest a drop place of their own through Thirst, which holds the waiting and the served picture
 * in one group. V8 has a single drop place with a layer for each drink. Both fill a part object
 * with cards and places before they put it into the scene they return.
 */
using static Kestova.Camps.Drinks;

namespace Kestova.Camps;

// Everybody is thirsty, at the bar and on the lawn.
public sealed partial class C6_L09
{
    /// <summary>Where somebody waits for a drink, and what they do as soon as they have it. Both are placed as on any page.</summary>
    static Node Thirst(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> drinks) =>
        Group(name, x, y, width, height, new Shape { Color = Color.Clear }, Group("waits", -x, -y, 0, 0, waits),
            Later("right", Group("", 0, 0, width, height, Group("drinks", -x, -y, 0, 0, [new Instead { of = waits }, .. drinks]))));

    /// <summary>
    /// Each of the six drinks is asked for just once. A row's Drink has to be spelled like a name
    /// in drinks, because the answer and the card's identifier meet only through that text.
    /// </summary>
    public Node V2()
    {
        // Feet at -420 are lower than the counter's slab, which is placed at top - 90 = -220, so
        // guests seem to stand behind it. The side of a card is size.
        const float top = -130, feet = -420, size = 250;
        (string Name, Sprite Picture)[] drinks = [("tea", Tea), ("coffee", PictureOf("coffee")), ("lemonade", PictureOf("lemonade")), ("milk", Milk), ("juice", Juice), ("water", Water)];
        // Each guest gets the same area, 1700 by 640 around (0, 130), however big the pictures
        // are. The name given here is read back as a.Guest.Name for the answer, so renaming a
        // guest needs no second change.
        Node Guest(string who, Node waits, params IEnumerable<IPiece?> has) => Thirst(who, 0, 130, 1700, 640, waits, has);
        (string Line, string Drink, Node Guest, string Reply)[] asked =
        [
            ("Grandma reads the menu. She wants something hot with a leaf in it.", "tea",
                Guest("Grandma", Friend("grandma", 0, Pose.Read, 1.35f, feet, Menu), Friend("grandma", 0, Pose.Drink, 1.35f, feet, Tea).Feels(Feeling.Content)),
                "Mmm! She eats the leaf, too."),
            ("Kitten wants something white. Meow!", "milk", Guest("Kitten", Friend(Kitten, 0, Pose.Beg, 1.4f, feet), Friend(Kitten, 0, Pose.Drink, 1.4f, feet, Milk)), "Purr! It's from the cow next door."),
            ("The flower on table three is thirsty.", "water",
                Guest("flower", AsOne(Pic("🥀", 0, 230, 400).Floating(), Pic("vase", 0, -20, 320).Floating()), Pic("🌷", 0, 230, 400).Floating().Grows(1.3f, .2f, .8f),
                    Pic("vase", 0, -20, 320).Floating()),
                "It's growing! Hello, flower!"),
            ("Dad yawns. He needs something hot and black.", "coffee",
                Guest("Dad", Friend("dad", 0, Pose.WakeUp, 1.3f, feet).Feels(Feeling.Tired),
                    Friend("dad", 0, Pose.Jump, .8f, -90).Feels(Feeling.Surprised).Floating().Meant().Bobs(0, 60, .2f, .5f).Bobs(0, 60, .9f, .5f).Bobs(0, 60, 1.6f, .5f),
                    Pic(Coffee, -430, 200, 300).Floating().Turns(360, .2f, 1.5f), Pic("💨", 430, 60, 300).Floating().Comes(.3f)),
                "Now he can't stop jumping!"),
            ("Monkey wants a little box with a straw.", "juice", Guest("Monkey", Friend(Monkey, 0, Pose.Beg, 1.4f, feet), Friend(Monkey, 0, Pose.Hold, 1.4f, feet, wears: Juice).Feels(Feeling.Laughs)), "Monkey! It isn't a hat."),
            ("Bear wants a big cup with bubbles in it!", "lemonade", Guest("Bear", Friend("bear", 0, Pose.Beg, 1.35f, feet).Feels(Feeling.Tired),
                [Friend("bear", 0, Pose.Drink, 1.35f, feet, Soda), .. Enumerable.Range(0, 6).Select(i => Pic("🫧", i * 90 - 220, 0, 230).Floating().Comes(.2f + i * .15f).Moves(i * 300 - 750, 300 - i % 2 * 200, .3f + i * .15f, 1))]), "Hic! There are bubbles in Bear, too."),
        ];
        // Both card lists run through drinks, and problems, replies and clips run through asked,
        // so entries belong together by index. An answer joins the card's name and the place's
        // name with a comma: the first row gives "tea,Grandma".
        var part = new C6_L09_V2_quiz
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            dragItems = [.. drinks.Select(d => new Card { _identifier = d.Name })],
            dragItemList = [.. drinks.Select(d => Group(d.Name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(d.Picture, 0, 0, size), WrongSign(170)))],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Drink},{a.Guest.Name}"))],
            replies = [.. asked.Select(a => a.Reply)],
            replyClips = Spoken(asked.Select(a => a.Reply)),
        };
        // The part gets the same guest nodes that the views below show, not copies built for
        // dropping.
        PlacesFor(part, [.. asked.Select(a => a.Guest)]);
        // The first three homes are at -480, 0 and 480, centred on the counter. The formula runs
        // on to 960, 1440 and 1920 for the others, which is why FewAtOnce gets the homes, too,
        // with a limit of 3.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, i * 480 - 480, -235))];
        // Each question has a view of its own with its guest inside. The third and the sixth are
        // in the evening, and the numbers vary with i: 1.3 or 1.6 in turn, and from -320 up to
        // 330.
        return On(Place.Restaurant, Scene(part,
            WithEachQuestion(asked.Select((a, i) => View(new(Place.Restaurant, i % 3 == 2 ? Mood.Evening : Mood.Day), 1.3f + i % 2 * .3f, i * 130 - 320, 60, a.Guest))).Fill(),
            Flat("front", 0, -440, 1960, 300, "#A8683F", 0), Flat("top", 0, top - 90, 1960, 190, "#E3AE78", 0),
            AsOne(homes), FewAtOnce.Of(part.dragItemList, homes, 3)));
    }

    /// <summary>
    /// Ten guests ask in turn, but the right answer is the same throughout: any name in takes,
    /// dropped at the picnic. Which drink suits the guest is settled only by which cards are laid
    /// out for that question.
    /// </summary>
    public Node V8()
    {
        // Guests are on the left at x = -430, and the table with the cards is on the right at 440.
        const float size = 290, feet = -430, x = -430;
        // Places repeat after three questions and the horizontal shift after four. Question index
        // 8, for example, gets the garden, 1.3 and -200, and it is evening because only indexes 8
        // and 9 are above 7.
        static Node Park(int i, params IEnumerable<IPiece?> with) => View(new(i % 3 == 2 ? Place.Garden : i % 3 == 1 ? Place.River : Place.Park, i > 7 ? Mood.Evening : Mood.Day), 1.3f + i % 2 * .2f, i % 4 * 130 - 200, 60, with);
        // The parameter size is the friend's and hides the card size of 290. A static function can
        // still use x and feet, since they are constants.
        static Node Drinks(string who, Sprite drink, float size = 1.3f) => Friend(who, x, Pose.Drink, size, feet, drink).FacingRight();
        (string Drink, Sprite Picture, string Who, string Line, Node Waits, IPiece?[] Has)[] asked =
        [
            ("lemonade", Soda, "zarir", "We're having a picnic, and everybody is thirsty! Bring a drink.", Friend("zarir", x, Pose.Beg, 1.35f, feet).FacingRight(), [Drinks("zarir", Soda)]),
            ("juice", Juice, "pip", "Thank you! One for me, too, please.", Friend("pip", x, Pose.Beg, 1.5f, feet).FacingRight(), [Drinks("pip", Juice, 1.5f)]),
            ("water", Water, "fox", "Fox drinks too fast. He needs another one.", Friend("fox", x, Pose.Hold, 1.35f, feet, Empty).FacingRight().Feels(Feeling.Hungry),
                [Friend("fox", x, Pose.SitOnTheGround, 1.35f, feet).Round(1).FacingRight().Feels(Feeling.Content)]),
            ("bubble tea", "🧋", "mouse", "Something for Mouse's straw!", Friend("mouse", x, Pose.Hold, 1.6f, feet, "straw").FacingRight(), [Friend("mouse", x, Pose.Cheer, .9f, 40).Feels(Feeling.Laughs).Meant(), Pic("🧋", x, -180, 520)]),
            ("milkshake", "🥛", "🐜", "The ants would like a drink, too.", AsOne(SideBySide(3, 230).Select(at => Friend("🐜", x + at, Pose.Wave, .7f, feet).FacingRight())),
                [Pic("🥛", x + 60, -230, 420).Floating(), Pic("🪜", x - 120, -200, 460).Floating(), Friend("🐜", x - 330, Pose.Beg, .7f, feet).FacingRight(), Friend("🐜", x + 50, Pose.Cheer, .7f, -40).Floating().Meant()]),
            ("tea", Tea, "grandma", "Now one for Grandma. She's in the shade.", AsOne(Pic("sunshade", x, 90, 1000), Friend("grandma", x, Pose.SitOnTheGround, 1.3f, feet).FacingRight()), [Pic("sunshade", x, 90, 1000), Drinks("grandma", Tea, 1.05f)]),
            ("milk", Milk, "bear", "Bear talks a lot. His mouth is dry.", Friend("bear", x, Pose.Shout, 1.35f, feet).FacingRight(), [Drinks("bear", Milk)]),
            ("smoothie", "🍹", "rabbit", "What can we give Rabbit? No socks, please!", Friend("rabbit", x, Pose.Refuse, 1.35f, feet).FacingRight(), [Drinks("rabbit", "🍹")]),
            ("coffee", Coffee, "zarir", "Two more! Zarir balances one on his head.", Friend("zarir", x, Pose.Head, 1.25f, feet).FacingRight(), [Friend("zarir", x, Pose.Cheer, 1.15f, feet, wears: Coffee).FacingRight().Feels(Feeling.Proud)]),
            ("cocoa", Cocoa, "mei", "The last one is for you. Cheers!", Friend("mei", x, Pose.Clap, 1.4f, feet).FacingRight(), [Drinks("mei", Cocoa, 1.4f), Pic("❤️", x + 300, 250, 200).Comes(.3f)]),
        ];
        (string Name, Sprite Picture)[] others = [("sponge", "🧽"), ("sandwich", "🥪"), ("sock", "🧦"), ("fire extinguisher", "🧯"), ("soap", "🧴"), ("watering can", "watering-can")], things = [.. asked.Select(a => (a.Drink, a.Picture)), .. others];
        // The names are joined with commas, so no drink's name may contain one. The place's name
        // "picnic" is written again for the group and for its slot below, and all three must
        // agree.
        var part = new C6_L09_V8 { dragMode = ITemDragDropMode.SlotMultiItem, takes = string.Join(',', asked.Select(a => a.Drink)), at = "picnic" };
        // In things the ten drinks come first, at 0 to 9, and the six other objects follow at 10
        // to 15. The choice of cards at the end counts on these positions.
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Group(t.Name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, size), WrongSign(size * .7f)))];
        // Whoever asks takes it, and makes room for the next one.
        var guests = asked.Select(a => a.Waits).ToArray();
        // The layer of drink i has i empty entries, then the guest with the drink, then an empty
        // one, so Fox's water has two before it and is gone when the next guest asks. Instead
        // names the same node that the park view holds. The inner group's -x undoes the place's
        // own x, so pictures keep the page's coordinates.
        var picnic = Group("picnic", x, 0, 900, 860,
            [new Shape { Color = Color.Clear },
                .. asked.Select((a, i) => Later(a.Drink,
                    Group("", -x, 0, 0, 0, WithEachQuestion([.. Enumerable.Range(0, i).Select(_ => AsOne()), AsOne([new Instead { of = guests[i] }, .. a.Has]), AsOne()]))))]);
        (part.slotItems, part.slotItemList) = ([new() { _identifier = "picnic" }], [picnic]);
        // Only the line is given, without an answer, because SplitAnswer in C6_L09_V8 takes it
        // from takes and at.
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        // All homes start at the same point; AFewAtATime below gives the spacing, 130, 440 and
        // 750, which is centred on the table.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, -130))];
        // Each question lays out drink i and two of the other things: index 0 gives 0, 10 and 11,
        // and index 5 gives 5, 15 and 10, as the remainder wraps round. The 10 and the 6 are the
        // lengths of asked and others, so they must change with those tables. A second drink among
        // the cards would be accepted as right, too.
        return WithCounter(On(Place.Park, Scene(part,
            [
                WithEachQuestion(guests.Select((who, i) => Park(i, who))).Fill(),
                picnic,
                Table(440, feet, 980, 150, "#FFF3D6"),
                AsOne(homes),
                // A drink, and two things that nobody can drink.
                AsOne(new AFewAtATime { things = homes, from = 130, step = 310, now = [.. asked.Select((_, i) => string.Join(',', Among(i, i, 10 + i % 6, 10 + (i + 1) % 6)))] }),
            ])), part,
            View(new(Place.Park), 1.2f, 0, 60, Wet("grandma", -640, Orange, Pose.Cheer, 1.1f), Wet("bear", -130, Red, Pose.Cheer, 1.1f), Friend("zarir", 350, Pose.Sneeze, 1.2f, -430), Wet("mouse", 750, Green, Pose.Cheer, 1.2f)))
            .Ends("zarir", "Achoo! Cheers! It's lemonade rain!");
    }
}
