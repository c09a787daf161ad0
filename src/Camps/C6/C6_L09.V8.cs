/*
 * Builds a picnic game in which ten guests ask one after the other, and the drink is dragged from
 * the table to one place that they all share. The table asked holds a row for each guest, and the
 * cards, the questions and the hidden pictures are derived from it in the same order. Three things
 * lie on the table at a time: the drink that is meant and two wrong ones. When all is done, a
 * scene of lemonade rain closes the game.
 */
using static Kestova.Camps.Drinks;

namespace Kestova.Camps;

// Everybody is thirsty, at the bar and on the lawn.
public sealed partial class C6_L09
{
    public Node V8()
    {
        // x is where each guest stands and also the middle of the shared place, so the two stay
        // together when it is changed.
        const float size = 290, x = -430;
        // Changes the scenery with the number of the question: park, river and garden take turns,
        // and the last two questions, 8 and 9, are in the evening.
        static Node Park(int i, params IEnumerable<IPiece?> with) => View(new(i % 3 == 2 ? Place.Garden : i % 3 == 1 ? Place.River : Place.Park, i > 7 ? Mood.Evening : Mood.Day), 1.3f + i % 2 * .2f, i % 4 * 130 - 200, 60, with);
        // The size here is the guest's and hides the outer one, which belongs to the cards.
        static Node Drinks(string who, Sprite drink, float size = 1.3f) => Friend(who, x, Pose.Drink, size, NearFeet, drink).FacingRight();
        (string Drink, Sprite Picture, string Who, string Line, Node Waits, IPiece?[] Has)[] asked =
        [
            ("lemonade", Soda, "zarir", "<by=zarir>Everybody at our picnic is thirsty! Can I have a lemonade, please?", Friend("zarir", x, Pose.Beg, 1.35f, NearFeet).FacingRight(), [Drinks("zarir", Soda)]),
            ("juice", Juice, "pip", "<by=pip>I'd like the little box with a straw, please.", Friend("pip", x, Pose.Beg, 1.5f, NearFeet).FacingRight(), [Drinks("pip", Juice, 1.5f)]),
            ("water", Water, "fox", "<by=fox>Can I have something from the tap, please?", Friend("fox", x, Pose.Beg, 1.35f, NearFeet).FacingRight().Feels(Feeling.Hungry),
                [Friend("fox", x, Pose.SitOnTheGround, 1.35f, NearFeet).Round(1).FacingRight().Feels(Feeling.Content)]),
            ("bubble tea", "🧋", "mouse", "<by=mouse>Can I have the one with little black balls in it?", Friend("mouse", x, Pose.Hold, 1.6f, NearFeet, "straw").FacingRight(), [Friend("mouse", x, Pose.Cheer, .9f, 40).Feels(Feeling.Laughs).Meant(), Pic("🧋", x, -180, 520)]),
            ("milkshake", "🥛", "🐜", "The ants want something white. Is there enough for three?", AsOne(SideBySide(3, 230).Select(at => Friend("🐜", x + at, Pose.Wave, .7f, NearFeet).FacingRight())),
                [Pic("🥛", x + 110, -230, 420).Floating(), Pic("🪜", x - 90, -200, 460), Friend("🐜", x - 300, Pose.Cheer, .7f, NearFeet).FacingRight(), Friend("🐜", x - 90, Pose.Climb, .6f, -230).Floating().Meant(), Friend("🐜", x + 110, Pose.Cheer, .7f, -40).Floating().Meant()]),
            ("tea", Tea, "grandma", "<by=grandma>It's cold in the shade. Can I have something hot, please?", AsOne(Pic("sunshade", x + 210, 90, 1000), Friend("grandma", x - 40, Pose.SitOnTheGround, 1.3f, NearFeet).FacingRight()), [Pic("sunshade", x + 210, 90, 1000), Drinks("grandma", Tea, 1.05f)]),
            ("milk", Milk, "bear", "<by=bear>I talk a lot, and my mouth is dry. Something from a cow, please!", Friend("bear", x, Pose.Shout, 1.35f, NearFeet).FacingRight(), [Drinks("bear", Milk)]),
            ("smoothie", "🍹", "rabbit", "<by=rabbit>I'd like the one with fruit on the glass.", Friend("rabbit", x, Pose.Refuse, 1.35f, NearFeet).FacingRight(), [Drinks("rabbit", "🍹")]),
            ("coffee", Coffee, "zarir", "<by=zarir>A coffee, please! I can carry it on my head.", Friend("zarir", x, Pose.Head, 1.25f, NearFeet).FacingRight(), [Friend("zarir", x, Pose.Cheer, 1.15f, NearFeet, wears: Coffee).FacingRight().Feels(Feeling.Proud)]),
            ("cocoa", Cocoa, "mei", "<by=mei>The last one is for me: a hot chocolate with cream!", Friend("mei", x, Pose.Clap, 1.4f, NearFeet).FacingRight(), [Drinks("mei", Cocoa, 1.4f), Pic("❤️", x + 300, 250, 200).Comes(.3f)]),
        ];
        // All of them are there once more, for those who want something else.
        (string Name, Sprite Picture)[] things = [.. asked.Select(a => (a.Drink, a.Picture)), .. asked.Select(a => ($"another {a.Drink}", a.Picture))];
        // What nobody can mean, as numbers of drinks.
        (int, int)[] wrong = [(2, 3), (0, 6), (4, 0), (9, 7), (2, 3), (7, 1), (5, 2), (3, 4), (5, 9), (8, 5)];
        // There is just one place, so the answers are not pairs: takes lists the right drinks in
        // the order of the questions. The names are joined with commas and so may not contain one.
        // The second copies, "another tea" and so on, are not in it, so they count as wrong even
        // though they look the same.
        var part = new C6_L09_V8 { dragMode = ITemDragDropMode.SlotMultiItem, takes = string.Join(',', asked.Select(a => a.Drink)), at = "picnic" };
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        // Runs in the order of things: 0 to 9 are the drinks asked for, and 10 to 19 their second
        // copies.
        part.dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, size))];
        // Whoever asks takes it, and makes room for the next one.
        var guests = asked.Select(a => a.Waits).ToArray();
        // Each reward bears the name of its drink. The inner group takes the shift by x back, so
        // guests are placed as on a page. Once revealed, a reward would stay, so it is set among
        // empty pictures: the third drink has two before it and one after, and is seen with its
        // own question only. Instead needs the same waiting node that the scenery shows, hence the
        // array guests.
        var picnic = Group("picnic", x, 0, 900, 860,
            [new Shape { Color = Color.Clear },
                .. asked.Select((a, i) => Later(a.Drink,
                    Group("", -x, 0, 0, 0, WithEachQuestion([.. Enumerable.Range(0, i).Select(_ => AsOne()), AsOne([new Instead { of = guests[i] }, .. a.Has]), AsOne()]))))]);
        (part.slotItems, part.slotItemList) = ([new() { _identifier = "picnic" }], [picnic]);
        // Carries no answer, unlike a question with pairs; that is in takes.
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        // All share one home, because AFewAtATime lays out the three in use: at 130, 440 and 750,
        // which is centred on the table at 440.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, -130))];
        // For the first question now holds 0, 12 and 13: lemonade itself, another water and
        // another bubble tea. Wrong drinks are always second copies, so one that has been drunk
        // can still come back as a wrong choice. No pair in wrong may name the drink of its own
        // question.
        return WithCounter(On(Place.Park, Scene(part,
            [
                WithEachQuestion(guests.Select((who, i) => Park(i, who))).Fill(),
                picnic,
                Table(440, NearFeet, 980, 150, "#FFF3D6"),
                AsOne(homes),
                // What is asked for, and two that are surely wrong there.
                AsOne(new AFewAtATime { things = homes, from = 130, step = 310, now = [.. asked.Zip(wrong, (a, two) => (a, two)).Select((q, i) => string.Join(',', Among(i, i, asked.Length + q.two.Item1, asked.Length + q.two.Item2)))] }),
            ])), part,
            View(Place.Park, 1.2f, 0, 60, Wet("grandma", -640, Yellow, Pose.Cheer, 1.1f), Wet("bear", -130, Yellow, Pose.Cheer, 1.1f), Friend("zarir", 350, Pose.Sneeze, 1.2f, -430), Wet("mouse", 750, Yellow, Pose.Cheer, 1.2f)))
            .Ends("zarir", "Achoo! Cheers! It's lemonade rain!");
    }
}
