/*
 * Builds two parts of the lesson: a hillside where fifteen friends hide and are asked for by their
 * feelings, and five pages to read, each with one word in brackets. In V6 a table of friends
 * drives everything: Hidden turns each entry into a node, Reason adds a sign of the feeling, and
 * the entry's index is the number handed to ClickItem. The nodes then go into the scene hill by
 * hill, so the table and part.itemsList must keep one order. V7 stands apart and hands its pages
 * straight to AskOnPages.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fifteen friends hide on a hillside, a few at a time, and words call others to a meadow.
public sealed partial class C1_L17
{
    public Node V6()
    {
        var part = new C1_L17_V6
        {
            isTutorial = true,
            problems =
            [
                Ask("Who is singing? It's Pip!"),
                Ask("Who is happy? Find one of them."),
                Ask("Who is hungry? Find one of them."),
                Ask("Who is sad?"),
                Ask("Who is angry?"),
                Ask("Who is tired?"),
                Ask("Who is scared?"),
                Ask("Find the twins! They look the same."),
            ],
        };
        // Friends who answer the same question stand together, in the order of the questions: 0
        // sings, 1 to 3 are happy, 4 to 8 hungry, 9 is sad, 10 angry, 11 tired, 12 scared, 13 and
        // 14 are the twins. Moving or adding an entry shifts these numbers.
        const string bush = "scenery/bush", roses = "scenery/roses";
        // Three rows, from the top of the hill down.
        (string Who, Pose Does, Feeling Feels, int Row, float X, Sprite Behind)[] friends =
        [
            ("pip", Pose.Cheer, Feeling.Sings, 0, -470, bush),
            ("fox", Pose.Cheer, Feeling.Happy, 2, 805, roses),
            ("🐱", Pose.Cheer, Feeling.Happy, 0, 830, roses),
            ("jun", Pose.Cheer, Feeling.Happy, 2, -250, bush),
            ("🐵", Pose.Stand, Feeling.Hungry, 0, -140, roses),
            ("mouse", Pose.Stand, Feeling.Hungry, 2, 470, "🍄"),
            ("rabbit", Pose.Stand, Feeling.Hungry, 1, -430, roses),
            ("bear", Pose.Stand, Feeling.Hungry, 1, 660, bush),
            ("grandpa", Pose.Stand, Feeling.Hungry, 0, 510, bush),
            ("mei", Pose.Stand, Feeling.Cries, 1, 300, bush),
            ("zarir", Pose.Stand, Feeling.Angry, 1, -790, roses),
            ("owl", Pose.Stand, Feeling.Asleep, 0, 190, "🪵"),
            ("panda", Pose.Head, Feeling.Scared, 2, 110, roses),
            ("🐸", Pose.Stand, Feeling.None, 1, -70, "🍄"),
            ("🐸", Pose.Stand, Feeling.None, 2, -610, bush),
        ];
        // The sign's side is chosen from the raw X, before it is scaled: none past 700, left past
        // 400, else right, so that it stays on the screen. Mouse, with X 470 in row 2, gets a sign
        // at -150 and stands at 451.2, -204, sized 1.21. Lower rows are nearer and so larger.
        part.itemsList = [.. friends.Select((f, i) => Hidden(f.Who, f.Does, f.Feels, f.Behind, f.X switch { > 700 => 0, > 400 => -150, _ => 150 }).At(f.X * .96f, 212 - f.Row * 208).Sized(.95f + f.Row * .13f).Calls(part.ClickItem, i))];
        foreach (var (i, item) in part.itemsList.Index())
        {
            item.Name = $"friend {i}";
            item.Lit(false);
        }
        // A node has no row of its own, so its index is looked up in the table. This holds only
        // while itemsList has the table's order and length.
        IEnumerable<Node> Row(int row) => part.itemsList.Where((_, i) => friends[i].Row == row);
        // Each hill comes after the row behind it and before the row that stands on it, so nearer
        // ground covers what is higher up. The signs and the finger come last, to lie over
        // everybody.
        return Scene(part,
            [
                new Backdrop(Place.Hills),
                Oval(100, -420, 2900, 1100, "#A6DC74", "#7CC45A"), .. Row(0),
                Oval(-300, -610, 3000, 1060, "#93D060", "#64B44E"), .. Row(1),
                Oval(300, -860, 3000, 1040, "#7FC553", "#4FA345"), .. Row(2),
                part.wrongSign1 = WrongSign(170),
                part.wrongSign2 = WrongSign(170),
                part.cursorObj = Later(Finger()),
            ]);
    }

    /// <summary>Why somebody feels so.</summary>
    static Node? Reason(Feeling feels, float x)
    {
        // A feeling without an arm here gives null and so no sign, as for the twins with
        // Feeling.None: a sign would give them away.
        Sprite? why = feels switch
        {
            Feeling.Happy => "🪁", Feeling.Sings => "🎵", Feeling.Hungry => "🍰", Feeling.Cries => "🎈", Feeling.Angry => "💢", Feeling.Asleep => "💤", Feeling.Scared => "🦇", _ => null,
        };
        // At the edge there is no room for it.
        if (why is null || x == 0) return null;
        // The hungry ones only think of it.
        var reason = feels == Feeling.Hungry
            ? AsOne(Pic("💭", x, 200, 190).Floating(), Pic(why, x, 210, 90).Floating())
            : AsOne(Pic(why, x, 200, 140).Floating());
        reason.Touchable = false;
        return reason;
    }

    /// <summary>
    /// The order in the group matters: the friend comes first, then the sign, then the bush or log
    /// that covers the friend from the front. Reason may give null, which the group takes as
    /// nothing there.
    /// </summary>
    static Node Hidden(string who, Pose does, Feeling feels, Sprite behind, float beside)
    {
        // Dividing by the role's own size evens the friends out: a role of size 1.2 is drawn at
        // .6, one of size .9 at .8, and both end up .72 tall in the same measure.
        var above = Group("above", 0, 140, 360, 500, new Mask(), Friend(who, 0, does, .72f / Role.Of(who).Size, C1_L17_V6.InHiding).Feels(feels));
        // Who has come out hides nobody else from a finger.
        above.Touchable = false;
        return Group("", 0, 0, 290, 235, new Picture("soft light") { KeepAspect = false }, above, Reason(feels, beside), Pic(behind, 0, -100, 320).Floating(),
            Later(Group("near", 0, 0, 0, 0, new ComesNear { Zoom = 1.3f, Up = 90 })));
    }

    public Node V7()
    {
        // Both pictures of a page stand on this one line, so nobody jumps up or down when the
        // second takes over from the first.
        const float foot = -400;
        // The word in brackets is the one to find, and the next text holds two other words to
        // choose from. Neither of those may be the bracketed word itself. All come from the same
        // five: happy, sad, map, hungry and friend.
        return AskOnPages(Place.Meadow, "owl",
            ToRead("Nobody can find Mei. She's so [sad]!", "happy, map", "Rabbit has found her!", new(Place.Meadow, Mood.Evening), 1.3f,
                Friend("mei", -230, Pose.SitOnTheGround, 1.4f, foot).Feels(Feeling.Cries),
                Together("rabbit", Pose.Hug, "mei", -230, 1.3f, foot), Pic("❤️", -230, 400, 170).Floating().Comes(.4f)),
            ToRead("Pip is all alone. She wants a [friend].", "hungry, sad", "Panda is my friend.", new(Place.Forest), 1.4f,
                Friend("pip", -230, Pose.Shrug, 1.4f, foot).Feels(Feeling.Sad),
                Together("pip", Pose.ShakeHands, "panda", -230, 1.25f, foot)),
            ToRead("Where is everybody? Fox looks at the [map].", "friend, hungry", "The map shows the way.", new(Place.Hills), 1.3f,
                Friend("fox", -230, Pose.Think, 1.35f, foot),
                Friend("fox", -650, Pose.Point, 1.1f, foot).FacingRight(), Pic(Map, 20, -30, 760).Comes(.1f)),
            ToRead("Fox has found everybody! He's so [happy]!", "map, sad", "Dance, Fox, dance!", new(Place.Garden), 1.2f,
                Friend("fox", -230, Pose.Wave, 1.35f, foot),
                Friend("fox", -230, Pose.Dance, 1.35f, foot).Feels(Feeling.Laughs), Pic("🎶", 170, 300, 230).Floating().Comes(.2f), Pic("🎵", -640, 230, 190).Floating().Comes(.5f)),
            ToRead("Grrr! That was Bear's tummy. He's [hungry].", "friend, happy", "Bear is always hungry.", new(Place.Meadow, Mood.Evening), 1.5f,
                Friend("bear", -230, Pose.Beg, 1.35f, foot).Feels(Feeling.Hungry),
                Friend("bear", -430, Pose.Eat, 1.35f, foot, "🍰").Feels(Feeling.Yummy), Pic("🎂", 190, -180, 480).Comes(.2f)));
    }
}
