/*
 * Sets up a matching game in which each question names one friend with a feeling and one thing to
 * give. V8 builds the cards and their nodes from the same two tables, feelings first and helps
 * after, so a position means the same in cards and in cardTransList. The problems name their pair
 * by card identifiers. Ends supplies the pages that show what comes of a pair, and InBed is shared
 * by the two that put Bear to sleep.
 */
namespace Kestova.Camps;

// Three friends need something, three things lie there, and a page shows what comes of it.
public sealed partial class C1_L17
{
    public Node V8()
    {
        var part = new C1_L17_V8 { isTutorial = true };
        (string Name, string Who, Pose Does, Feeling Feels, float Y, float Turn)[] feelings =
        [
            ("happy", "fox", Pose.Cheer, Feeling.Happy, 0, 0),
            ("sad", "mei", Pose.Cry, Feeling.Cries, -30, 0),
            ("angry", "zarir", Pose.Stand, Feeling.Angry, 20, 0),
            ("tired", "bear", Pose.Stand, Feeling.Asleep, -30, 14),
            ("hungry", "rabbit", Pose.Beg, Feeling.Hungry, 10, 0),
            ("scared", "mouse", Pose.Head, Feeling.Scared, -40, 0),
        ];
        (string Name, Sprite Picture)[] helps =
        [
            ("bread", "🍞"),
            ("bed", "🛏️"),
            ("friend", Doing("panda", Pose.Wave)),
            ("light", "💡"),
            ("cake", "🍰"),
            ("map", PictureOf("map")),
            ("balloon", "🎈"),
        ];
        // Feelings take positions 0 to 5 and helps 6 to 12. The identifiers must be spelled as in
        // the problems, where "hungry,bread" names a First card and then a Second one.
        part.cards =
        [
            .. feelings.Select(f => new Card { _identifier = f.Name, _description = "First" }),
            .. helps.Select(h => new Card { _identifier = h.Name, _description = "Second" }),
        ];
        // Same order as cards, so that node i and card i belong together. Dividing .87 by the
        // role's Size brings small and large friends to a like scale.
        part.cardTransList =
        [
            .. feelings.Select((f, i) => Group($"feeling {i}", 0, 0, 380, 500,
                new Shape { Color = Color.Clear },
                RightMark(380, 500),
                Friend(f.Who, 0, f.Does, .87f / Role.Of(f.Who).Size, -240).Feels(f.Feels).Turned(f.Turn),
                f.Name == "hungry" ? Thinks("🥕", 190, 190, 210) : null,
                WrongSign(200))),
            .. helps.Select((h, i) => Findable($"help {i}", h.Picture, 0, 0, 305)),
        ];
        // Some pairs return, so a pair alone doesn't tell which question is meant: "hungry,bread"
        // stands at positions 0 and 7, "tired,bed" at 2 and 9. When a question moves, its entries
        // in places and Ends have to move too.
        part.problems =
        [
            Ask("Who is hungry? Here's some bread!", "hungry,bread"),
            Ask("Who is hungry? Here is some cake!", "hungry,cake"),
            Ask("Who is very tired? Here is a bed!", "tired,bed"),
            Ask("Who is scared? Turn on the light!", "scared,light"),
            Ask("Who is sad? Here is a friend.", "sad,friend"),
            Ask("Who is happy? Here is a balloon!", "happy,balloon"),
            Ask("Who is angry? Here is a treasure map!", "angry,map"),
            Ask("Who is hungry again? More bread!", "hungry,bread"),
            Ask("Who is happy? Dance with a friend!", "happy,friend"),
            Ask("Yawn! Who is tired? To bed!", "tired,bed"),
            Ask("Who is sad? Look, the balloon!", "sad,balloon"),
        ];
        // The ends follow the problems from the second one on: the first end is the cake for
        // "hungry,cake" at position 1, and the tenth is the balloon for "sad,balloon" at position
        // 10. Nodes 4 and 6, taken next, are the hungry rabbit and the bread, the pair of the
        // first question.
        part.ends = [.. Ends().Select(Later)];
        (part.firstSelectObj, part.secondSelectObj) = (part.cardTransList[4], part.cardTransList[6]);
        // One place for each of the eleven questions. Position 9, where somebody yawns, is the one
        // set at night.
        Place[] places = [Place.Forest, Place.Garden, Place.Bedroom, Place.Cave, Place.Park, Place.Hills, Place.Beach, Place.Kitchen, Place.Theatre, Place.Forest, Place.Meadow];
        // List order is drawing order: friends, the plank, the things on it, then the ends over
        // them all, and the finger on top. Take and Skip split at feelings.Length, so a new
        // feeling needs no change here, though it would shift the node 6 picked above.
        return On(Place.Forest, WithCounter(Scene(part,
        [
            new ThreeAndThree(),
            WithEachQuestion(places.Select((place, i) => Landscape(new(place, i == 9 ? Mood.Night : Mood.Day), 1.3f, 0, 160))),
            .. part.cardTransList.Take(feelings.Length),
            // The things lie on a board before them.
            Plank(0, -385, 1160, 50),
            .. part.cardTransList.Skip(feelings.Length),
            .. part.ends,
            part.cursorObj = Later(Finger()),
        ]), part, Page(Place.Forest, Mood.Evening,
            Friend("mouse", -800, Pose.Cheer, 1, -400), Friend("bear", -500, Pose.Cheer, 1.15f, -330), Friend("zarir", -160, Pose.Cheer, 1.1f, -400),
            Friend("panda", 190, Pose.Cheer, 1.2f, -330), Friend("mei", 510, Pose.Cheer, 1.05f, -400), Friend("rabbit", 800, Pose.Cheer, 1, -400)))
            .Ends("panda", "I'm so happy! I have lots of friends!")).Bare();
    }

    /// <summary>One for each question.</summary>
    static IEnumerable<Node> Ends() =>
    [
        Page(Place.Party,
            Friend("rabbit", 0, Pose.Cheer, 1.3f, -410).Feels(Feeling.Yummy),
            Pic("🍰", 0, -300, 700)),
        InBed(AsOne()),
        // Whoever it was is scared, too.
        View(Place.Cave, 1.3f, 0, 0,
            Pic("soft light", -200, 0, 1700),
            Friend("mouse", -350, Pose.Laugh, 1.8f, -560).Feels(Feeling.Laughs),
            Pic("💡", 60, 220, 460),
            Friend("🦇", 600, Pose.Stand, 1.3f, -200).Feels(Feeling.Surprised)),
        View(Place.Park, 1.5f, 0, 60,
            Together("panda", Pose.Hug, "mei", 0, 1.7f, -660),
            Near("wildflowers", -760, -330, 700)),
        View(Place.Hills, 1.5f, 0, -260,
            Group("flight", 0, 0, 0, 0, Cord("#FFFFFF", 8, new(160, 190), new(190, 300)), Pic("🎈", 200, 330, 620), Friend("fox", 0, Pose.PointUp, 1.2f, -420).Feels(Feeling.Laughs)).Moves(0, 80, .1f, 1.5f)),
        // It leads to a cake.
        View(Place.Beach, 1.4f, 100, 60,
            Friend("zarir", -280, Pose.Hold, 1.7f, -600).Feels(Feeling.Happy),
            Pic(Map, -280, -230, 640),
            Pic("open chest", 560, -180, 640).Floating(),
            Pic("🎂", 560, -40, 400)),
        // She has eaten her way through.
        View(Place.Kitchen, 1.5f, 0, 60,
            Pic("🍞", 0, -40, 1250),
            Oval(-120, -60, 560, 600, "#F7D9A0", "#D9A35C"),
            Group("hole", -120, -60, 540, 580, new Mask { Radius = 270 }, Friend("rabbit", 0, Pose.Wave, 1.1f, -480).Feels(Feeling.Chews))),
        View(Place.Theatre, 1.2f, 0, 60,
            Pic("soft light", 0, -60, 1600),
            Friend("fox", -330, Pose.Dance, 1.4f, -440).Feels(Feeling.Laughs),
            Friend("panda", 330, Pose.Dance, 1.4f, -440).Feels(Feeling.Laughs)),
        // Now everybody is tired.
        InBed(AsOne(
            Friend("fox", -290, Pose.Stand, 1.1f, -330).Feels(Feeling.Asleep).Floating(),
            Friend("mouse", 280, Pose.Stand, 1.2f, -300).Feels(Feeling.Asleep).Floating())),
        // The bird brings it back.
        View(Place.Park, 1.4f, -100, -190,
            Friend("mei", -330, Pose.Cheer, 1.7f, -720).Feels(Feeling.Laughs).Looks(8, -8),
            Group("flight", 0, 0, 0, 0, Pic("🎈", 430, 250, 430), Friend("🐦", 420, Pose.Fly, .75f, -110)).Moves(-130, -60, .2f, 1.2f)),
    ];

    /// <summary>
    /// Whoever is passed as beside lies on the pillow and under the duvet, being listed between
    /// them. An empty AsOne leaves Bear alone in bed.
    /// </summary>
    static Node InBed(Node beside) => Page(Place.Paper,
        Grounds.Stretched("boards", 0, 0, 1960, 1300, "#7A72C4"),
        Box(0, -20, 1240, 1240, 60, "#C98250", "#8F5530"),
        Box(0, -50, 1160, 1200, 50, "#C9D6FF", "#9FB0F0"),
        Pic("pillow", 0, 190, 1000),
        beside,
        Friend("bear", 0, Pose.Stand, 1.4f, -420).Feels(Feeling.Asleep).Floating(),
        Duvet(0, -380, 1180, 600, Color.Blue),
        Pic("💤", 420, 390, 190).Comes(.4f));
}
