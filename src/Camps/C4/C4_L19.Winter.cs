/*
 * Stages two winter activities of the lesson: a picture talk about Grandma's endless scarf, and a
 * drag exercise in which four cold animals each get something to wear. V3 gathers the panels built
 * by the small scene methods, which share the setting that InTheSnow gives them. V6 starts from
 * one table of gifts and derives answers, replies, cards and targets from it by row. A row's
 * number picks its item type, so these agree only while they all keep the table's order.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Grandma knits for long necks and for tiny heads.
public sealed partial class C4_L19
{
    /// <summary>
    /// Fixes the place and the mood, so the nine scenes that call it differ only in zoom, shift and
    /// pieces. The type lets a null stand among the pieces, and it is passed on as it is.
    /// </summary>
    static Node InTheSnow(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Garden, Mood.Snow), zoom, x, y, with);

    /// <summary>
    /// Each line gives the speaker, the words and their picture. A mood may follow the name, as in
    /// "fox happy"; the plain "grandma" has none. All the scenes are built before TalkInPictures is
    /// entered, because they are its arguments.
    /// </summary>
    public Node V3() => TalkInPictures(OneForAll(),
        ("fox happy", "Grandma, is this scarf for me?", IsItForMe()),
        ("grandma happy", "Try it on! Is it long?", SheKnits()),
        ("fox surprised", "It's too long! Where are my feet?", NoFeet()),
        ("grandma", "Then it's for her. She is tall!", OverTheRoof()),
        ("fox surprised", "And this tiny hat?", OnAFinger()),
        ("grandma happy", "It's for the ant. Her head is cold.", AntWithAHat()),
        ("fox worried", "And where is my scarf?", ColdFox()),
        ("grandma laughs", "It's coming! Please wait.", StillASheep()));

    /// <summary>
    /// Centred on 40 and 1230 wide, the endless scarf runs from about -575 to 655 and so joins the
    /// fox at -560 to Grandma at 660. Moving either of them means resizing it.
    /// </summary>
    static Node IsItForMe() => InTheSnow(1.1f, 0, 0,
        Friend("grandma", 660, Pose.Hold, 1.2f, -390, "🧶").Feels(Feeling.Happy),
        Friend("fox", -560, Pose.Hold, 1.3f, -420).FacingRight(),
        Pic(NeckScarf, -560, -75, 330).Floating(),
        Pic(EndlessScarf, 40, -170, 1230).Floating().Turned(-4));

    static Node SheKnits() => InTheSnow(1.6f, 200, 60,
        Friend("grandma", 130, Pose.Hold, 1.85f, -640, "🧶").Feels(Feeling.Laughs),
        Pic(EndlessScarf, -560, -260, 1000).Floating(),
        Friend("mouse", -560, Pose.SitOnTheGround, .75f, -240).Feels(Feeling.Happy));

    static Node NoFeet() => InTheSnow(1.5f, 100, 60,
        Friend("fox", -60, Pose.Stand, 1.7f, -460).Feels(Feeling.Surprised).Looks(0, 8),
        Pic(RoundFox, -60, -230, 780).Floating().Wobbles(4, .4f),
        Pic("❓", 430, 130, 260).Floating().Comes(.8f));

    // The house reaches up to her neck.
    static Node OverTheRoof() => InTheSnow(1, 0, 0,
        Pic(ScarfedGiraffe, 330, 110, 1050).Floating(),
        Pic("scenery/cottage snow", 420, -190, 620),
        Friend("grandma", -620, Pose.PointUp, 1.15f, -420).FacingRight(),
        Friend("fox", -210, Pose.Dance, .95f, -420).Feels(Feeling.Happy));

    static Node OnAFinger() => InTheSnow(1.9f, -200, 80,
        Friend("fox", 260, Pose.Point, 2.1f, -760).Feels(Feeling.Surprised).Looks(-8, 2),
        Pic("🎩", -205, -185, 120).Floating().Wobbles(10, .4f),
        Pic("❄️", -640, 330, 150).Floating().Moves(-700, -200, 0, 4));

    /// <summary>
    /// Pieces in the Glass count from its own middle, so the hat's -6, 20 puts it on the ant. It is
    /// lifted to 60 at .4, and the second move starts at .7 and takes .2, so it is back by .9.
    /// </summary>
    static Node AntWithAHat() => InTheSnow(1.5f, 200, 60,
        Friend("grandma", 600, Pose.Hold, 1.5f, -580).Feels(Feeling.Happy),
        Glass(-250, 60, 860, Oval(0, -350, 1000, 440, "#FFFFFF", "#DCE9F7"), Pic("ant laughs", 0, -60, 560).Floating(), Pic("🎩", -6, 20, 180).Floating().Moves(-6, 60, .4f, .2f).Moves(-6, 20, .7f, .2f)));

    static Node ColdFox() => InTheSnow(1.7f, -100, 60,
        Friend("fox", 0, Pose.Shoulders, 1.8f, -640).Feels(Feeling.Worried).Trembles(.3f).Trembles(1.9f),
        Pic("snowdrift", 0, 230, 420).Floating(),
        Pic("❄️", 560, 330, 190).Floating().Moves(500, -260, 0, 4), Pic("❄️", -600, 430, 150).Floating().Moves(-660, -200, .3f, 4));

    // The wool comes straight from her.
    static Node StillASheep() => InTheSnow(1.2f, 60, 20,
        Friend("🐑", -190, Pose.Cheer, 1.35f, -400),
        Stroke("M 0 0 Q 170 190 330 60 T 640 -60", 20, "#F7A8B4", "#E57F90").At(-20, -120),
        Friend("grandma", 620, Pose.Hold, 1.35f, -440, "🧶").Feels(Feeling.Laughs),
        Friend("fox", -740, Pose.Mouth, 1.1f, -420).FacingRight().Feels(Feeling.Surprised));

    // Long enough for everybody.
    static Node OneForAll() => InTheSnow(1.2f, 60, 20,
        Friend("🐑", 60, Pose.Laugh, 1.1f, -400),
        Friend("grandma", 620, Pose.Stand, 1.3f, -440).Feels(Feeling.Laughs),
        Friend("fox", -530, Pose.Stand, 1.3f, -420).Feels(Feeling.Happy),
        Pic(EndlessScarf, 30, -150, 1500).Floating(),
        Friend("mouse", 60, Pose.Cheer, .5f, 60).Feels(Feeling.Laughs));

    // It is cold, and Grandma has made something for everybody.
    public Node V6()
    {
        (string Thing, Sprite Picture, float Size, string Who, Vector2 At, float Wears, Node Cold, Node Warm, string Asked, string Reply, string Voice)[] gifts =
        [
            ("long scarf", HangingLong, 440, "giraffe", new(420, 110), 330, Pic("giraffe stands", 500, 110, 960).Trembles(.3f), Pic(ScarfedGiraffe, 500, 110, 960),
                "The giraffe has a long neck. Give her the long scarf!", "A long scarf for my long neck! Thank you!", "rabbit"),
            ("tiny hat", "🎩", 90, "mouse", new(330, -120), 260, Pic("🐁", 330, -200, 210),
                AsOne(Pic("🐁", 330, -200, 210), Pic("🎩", 295, -88, 70).Floating(), Glass(620, 130, 620, Pic("🐁", 0, -90, 430).Floating(), Pic("🎩", -75, 130, 150).Floating()).Comes(.3f)),
                "The mouse is tiny. Which hat is for her?", "Oh! What a pretty tiny hat!", "mouse"),
            ("short scarf", HangingShort, 440, "penguin", new(500, -60), 380, Friend("🐧", 500, Pose.Stand, 1.5f, -360).Trembles(.3f),
                AsOne(Friend("🐧", 500, Pose.Stand, 1.5f, -360).Feels(Feeling.Happy), Pic(NeckScarf, 500, -120, 330).Floating()),
                "The penguin has a short neck. Give him the short scarf!", "It's short, and it's warm. Thank you!", "panda"),
            ("big hat", "🎩", 330, "elephant", new(320, 310), 380, Pic("elephant stands", 500, 40, 900), AsOne(Pic("elephant smiles", 500, 40, 900), Pic("🎩", 310, 325, 320).Floating().Turned(-8)),
                "And the elephant is cold, too. Which hat is big?", "Now I'm big, and my hat is big!", "bear"),
        ];
        // GetValues sorts by value, and index 0 is left out below: gift 0 gets types[1] and gift 3
        // gets types[4]. A longer table needs more enum values, or the lookup throws.
        var types = Enum.GetValues<Item.ItemType>();
        var part = new C4_L19_V6 { introSectionCount = 1, answerTypeList = [.. gifts.Select((_, i) => types[i + 1])] };
        Tell(part,
        [
            ("grandma", "Brrr! It's cold! I have something for everybody."),
            ("grandma", "Look! This scarf is long, and that one is short."),
            .. gifts.Select(g => ("grandma", g.Asked)),
        ]);
        // Voice is a column of its own because the speaker need not be the wearer: the giraffe's
        // thanks are spoken as "rabbit". The identifier ties the reply to the item type of the
        // same row.
        part.introContentList = [.. gifts.Select((g, i) => new ContentList_C4_L19_V6
        {
            description = g.Reply,
            audio = Spoken(g.Reply, g.Voice),
            identifier = types[i + 1],
        })];
        // Anchors are shares of the 195 by 440 card, so half a width is Size / 390 and a height
        // Size / 440. The tiny hat of 90 spans .269 to .731, which is 90 again. A scarf of 440
        // sticks out 122.5 on either side; its picture is not touchable, so the overhang takes no
        // touches from the next card.
        part.cards = [.. gifts.Select((g, i) => new Node(g.Thing)
        {
            Size = new(195, 440),
            With =
            {
                new Shape { Color = Color.Clear },
                // From the line down.
                new Node("look")
                {
                    Size = Vector2.Zero,
                    AnchorMin = new(.5f - g.Size / 390, 1 - g.Size / 440),
                    AnchorMax = new(.5f + g.Size / 390, 1),
                    With = { new Picture(g.Picture) { Touchable = false } },
                },
                WrongSign(150),
            },
        }.Add(new Item { itemType = types[i + 1] }))];
        part.itemTranforms = [.. part.cards.Select((card, i) => card.Node.Stands(-395 + i * 190, 20))];
        part.target_objs = [.. gifts.Select((g, i) =>
        {
            var place = Group("place", g.At.X, g.At.Y, g.Wears, g.Wears, new Shape { Color = Color.Clear });
            place.Add(new Slot { acceptedItemType = types[i + 1] });
            // Instead is given the very nodes that stand in the group below. gifts is an array, so
            // g.Cold was built once and is the same object in both places; a new copy would not be
            // the one on the stage.
            var then = AsOne(new Instead { of = g.Cold }, new Instead { of = place }, g.Warm, Pic("❤️", 760, 330, 190).Comes(.1f));
            then.Touchable = false;
            return Later(Group(g.Who, 0, 0, 0, 0, g.Cold, place, Later("then", then)));
        })];
        // Later pieces are drawn over earlier ones, so the cord comes first, then the animals, and
        // the cards last, to stay visible when they are dragged across a target.
        return On(Place.Snow, Scene(part,
            View(new(Place.Snow), 1.3f, 100, 40,
                Friend("grandma", -330, Pose.Cheer, 1.5f, -480),
                Pic("🎁", 430, -160, 620).Comes(.5f), Pic("🧶", 60, -330, 230)),
            View(new(Place.Snow), 1.3f, 100, 40,
                Friend("grandma", -680, Pose.Point, 1.35f, -480).FacingRight(),
                Pic(LongScarf, 220, 190, 1250).Floating().Comes(.3f),
                Pic(ShortScarf, 220, -130, 1000).Floating().Comes(1.6f)),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                Cord("#C98E5C", 9, new(-1000, 250), new(315, 236)),
                Box(315, -60, 26, 620, 12, "#B97B4B", "#8A5A3C"),
                Friend("grandma", -790, Pose.Clap, 1.1f, -400).FacingRight(),
                .. part.target_objs,
                .. part.itemTranforms,
            ]))));
    }
}
