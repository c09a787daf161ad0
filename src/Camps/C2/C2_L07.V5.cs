/*
 * Builds the writing page for w, x, y and z, where each letter has two pictures: one that waits
 * while it is written and one in which it lives. V5 lets C2_L07_V5 lay out the papers, clears the
 * board so that it no longer covers the picture, hands over the waiting pictures as openings and
 * ties each living one to its letter. Four methods return these pairs as (Waits, Does), and in
 * each a local function keeps the backdrop the same for both.
 */
namespace Kestova.Camps;

// Each letter is written on something else: on a rock, on Fox's box, on a large yo-yo and on a blanket. Then it lives.
public sealed partial class C2_L07
{
    public Node V5()
    {
        var part = new C2_L07_V5();
        var scene = part.Papers(Place.Zoo, Friend("owl", -740, Pose.Point, .9f, -400), tries: true,
            ("w", "wolf", "Down, up, down and up."),
            ("x", "fox", "Down this way, and down that way."),
            ("y", "yo-yo", "A short line, and a long one."),
            ("z", "zebra", "Across, down, and across."));
        var board = scene["blackboard"];
        (board.Get<Shape>()!.Color, board.Get<Shape>()!.Bottom) = (Color.Clear, null);
        board["surface"].Hide();
        board["paper"]["letter"].Get<LetterGuide>()!.Tint = "#FFFFFF50";
        (Node Waits, Node Does)[] pages = [ToTheMoon(), OutOfTheBox(), OnAString(), OnTheBed()];
        // There are five openings for four letters: the rock comes first and belongs to the item
        // that Skip(1) passes over below. Keep that shift of one, or letters get their neighbour's
        // picture.
        part.openings = [BehindTheRock(), .. pages.Select(page => page.Waits)];
        Node[] all = [.. part.openings, .. pages.Select(page => page.Does)];
        foreach (var page in all) page.Add(new ShowsAlone { Page = Later(page) });
        foreach (var (letter, (_, does)) in part.itemsList.Skip(1).Zip(pages)) letter["right"].Add(new ShowsAlone { Page = does });
        all[0].Show();
        // Index 0 puts the nine pictures before the scene's other children, so the letter to be
        // written isn't left beneath them.
        scene.Add(AsOne(all)).Index = 0;
        return scene;
    }

    /// <summary>
    /// The x of the rock, the box, the yo-yo and the blanket, so that one change moves them all
    /// together.
    /// </summary>
    const float Writes = -200;

    static Node Living(string letter, Color colour, float x, float y, float size) => ClayLetters.Clay($"{letter}/cheers/glad/{colour}", x, y, size).Comes(.1f).Bobs(0, 60, .5f).Bobs(0, 60, 1.1f);

    // Whose tail is that?
    static Node BehindTheRock() => View(Place.Forest, Mood.Night, 1.3f, 0, 40,
        Friend(Wolf, 150, Pose.Lie, 1.5f, -300),
        Pic("🪨", Writes, 30, 1000),
        Friend("🦔", 720, Pose.Stand, 1.2f, -400));

    static (Node, Node) ToTheMoon()
    {
        static Node Night(params IEnumerable<IPiece?> with) => View(Place.Forest, Mood.Night, 1.3f, 0, 40, [Pic("🌕", 560, 210, 560), Pic("🪨", Writes, 30, 1000), .. with]);
        return (Night(Friend(Wolf, 530, Pose.Sit, 1.5f, -420)), Night(Friend(Wolf, 620, Pose.Cheer, 1.5f, -420), Living("w", "#6FA8FF", 290, -420, 440)));
    }

    static (Node, Node) OutOfTheBox()
    {
        static Node Yard(params IEnumerable<IPiece?> with) => View(Place.Street, Mood.Evening, 1.4f, 100, 60, [Pic("front of a box", Writes, 105, 900), .. with]);
        return (Yard(Pic("fox's tail", 700, -40, 330).Wobbles(14, .6f).Wobbles(14, 1.6f), Pic("front of a box", 520, -220, 560)),
            Yard(Friend("fox", 640, Pose.Jump, 1.15f, -290).Feels(Feeling.Laughs), Pic("front of a box", 640, -270, 520), Living("x", "#5CC96B", 270, -440, 440)));
    }

    static (Node, Node) OnAString()
    {
        // The cord starts at (130, 300), about 383 from the yo-yo's middle. That is between the
        // radii 350 and 400, so it begins on the rim.
        static Node Playground(params IEnumerable<IPiece?> with) => View(Place.Playground, 1.3f, 0, 40,
            [Oval(Writes, 105, 800, 800, "#8E5BD6", "#6A3DB0"), Oval(Writes, 105, 700, 700, "#A678E8", "#7E4CC8"), Cord("#F2C14E", 12, new(Writes + 330, 300), new(345, 90)), .. with]);
        return (Playground(Friend("mei", 500, Pose.PointUp, 1.25f, -430).Feels(Feeling.Surprised)),
            Playground(Friend("mei", 740, Pose.Laugh, 1, -430), Living("y", "#FFC93C", 370, -330, 480)));
    }

    static (Node, Node) OnTheBed()
    {
        // Three z's climb to the right and shrink: x is 330, 540, 750, y is -60, 60, 180 and the
        // size is 400, 330, 260.
        static Node Room(params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, 1.3f, 0, 40, [Duvet(Writes, 105, 720, 780, "#4A63C8"), .. with]).Bare();
        // It says "Zzz!", and there they are.
        return (Room(Friend("🦓", 530, Pose.Stand, 1.5f, -420)),
            Room(Friend("🦓", 560, Pose.Sleep, 1.6f, -420), AsOne(Enumerable.Range(0, 3).Select(i => Living("z", "#FF86AE", 330 + i * 210, -60 + i * 120, 400 - i * 70)))));
    }
}
