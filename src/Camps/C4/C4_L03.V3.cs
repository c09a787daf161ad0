/*
 * Builds a bedtime game in which four toys are dragged to three places: on the bed, under it and
 * in the box. V3 first makes the toys, then the places with what each toy does there, and then
 * gives every place an OpensItsPage that leads to the shared pages. AtBedtime holds one page for
 * each of the seven problems, in their order. Bedroom, Bed and Box are the furniture of those
 * pages, while the room in which one plays is laid out in V3 itself.
 */
namespace Kestova.Camps;

// Before they sleep, the toys try every place in Pip's room.
public sealed partial class C4_L03
{
    // On the bed, under it, and in the box beside it.
    public Node V3()
    {
        (string Name, Sprite Picture)[] toys = [("cat", "🐈"), ("dog", "🐕"), ("teddy", "🧸"), ("ball", "⚽")];
        // As in V2, this is the number of places and not that of things to drag, of which there
        // are four.
        var part = new C4_L03_V3 { dragNum = 3 };
        // An answer names toy and place in turn: "cat,on,dog,under" wants the cat on the bed and
        // the dog under it. The first three problems have one such pair, the last four have two.
        // The names have to be those in toys and those given to Free.
        part.problems =
        [
            Ask("The cat is on the bed.", "cat,on"),
            Ask("Now the cat is under the bed!", "cat,under"),
            Ask("The ball is in the box.", "ball,in"),
            Ask("Put the cat on the bed, and the dog under it.", "cat,on,dog,under"),
            Ask("Put the ball in the box, and the teddy on the bed.", "ball,in,teddy,on"),
            Ask("The dog wants to be on the bed, and the cat in the box.", "dog,on,cat,in"),
            Ask("Now hide the teddy under the bed. Put the ball on the bed!", "teddy,under,ball,on"),
        ];
        // Has to run before PlacesFor, because Alive is called while the places are being built
        // and looks for the toys' pictures in part.dragItemList.
        Things(part, toys, 250);
        // Each entry pairs a toy's name with what is seen when it lies there, in coordinates
        // counted from the place. Some toys have no entry: the ball has none under the bed, and
        // dog and teddy have none in the box. A picture given to Alive must belong to one of the
        // toys, since First throws when none of them has it.
        PlacesFor(part,
            Free("on", 60, 385,
                ("cat", AsOne(Alive("🐈", Pose.Sleep), Pic("🧶", 195, -65, 110))),
                ("dog", AsOne(Alive("🐕", Pose.Cheer), Pic("🦴", 190, -65, 120))),
                ("teddy", Pic("💤", 125, 95, 120)),
                ("ball", Pic("🐤", 0, 165, 140))),
            Free("under", -80, -65,
                ("cat", AsOne(Alive("🐈", Pose.Lie), Pic("🐁", 235, -65, 120))),
                ("dog", AsOne(Alive("🐕", Pose.Lie), Pic("🐁", 235, -65, 120))),
                ("teddy", Pic("🔦", 195, -70, 130))),
            Free("in", 700, 80,
                ("ball", AsOne(Pic("🐤", -112, 25, 110), Pic("🐤", 112, 25, 110))),
                ("cat", AsOne(Alive("🐈", Pose.Sit), Pic("🐁", 128, 22, 90)))));

        // Who has come to a place does something there.
        Node Alive(string who, Pose does) =>
            AsOne(new Instead { of = part.dragItemList.Select(toy => toy.Child(who)).First(picture => picture is not null) }, Friend(who, 0, does, .9f, -115).FacingRight());

        // Whoever has got there is seen on a page.
        var pages = Later(AsOne(AtBedtime())).Fill();
        // Whichever place opens the pages, the question number alone decides which one is seen.
        // That holds even where two toys go to two places.
        foreach (var place in part.slotItemList) place.Add(Later("near", AsOne(new OpensItsPage { Pages = pages })));

        // The box is drawn in two halves with the places between them, so that a toy in it is
        // behind its front. The furniture group is shifted down by 150, but the shelves lie
        // outside it: the cat's home at y 318 is at 168 on the stage, 110 above the top of the
        // shelf at 45. Shelves and homes therefore have to be moved together. Zip gives the homes
        // out in the order of toys: cat, dog, teddy, ball.
        return On(Place.Paper, Scene(part,
        [
            // Its window is above the box.
            Page(Place.Bedroom, Mood.Night).Bare().Mirrored(),
            AsOne(Pic("scenery/fairy lights", 130, 440, 560), Pic("scenery/fairy lights lights", 130, 440, 560)),
            Plank(-205, 252, 270, 24),
            Plank(600, 45, 400, 26),
            Group("furniture", 0, -150, 0, 0,
                Pic("high bed", -60, 185, 1000),
                Pic("box inside", 720, -5, 440),
                Group("places", 0, 0, 0, 0, part.slotItemList),
                Pic("box", 720, -5, 440),
                // She is nearer than all of it.
                Friend("pip", -830, Pose.Point, 1.15f, -320),
                Group("toys", 0, 0, 0, 0, part.dragItemList.Zip(new Vector2[] { new(620, 318), new(-620, -150), new(-205, 524), new(440, -175) }, (toy, at) =>
                    Group($"home of {toy.Name}", at.X, at.Y, toy.Width, toy.Height, toy)))),
            pages,
        ]));
    }

    // Small lamps hang on its wall.
    static Node Bedroom(float zoom, float x, float y, params IEnumerable<IPiece?> there) => View(Place.Bedroom, Mood.Night, zoom, x, y,
    [
        Pic("lamplight", 160, 330, 1700),
        .. new[] { "", " lights" }.Select(part => Pic($"scenery/fairy lights{part}", 160, 400, 1100)),
        .. there,
    ]).Bare();

    // It stands on that floor.
    static Node Bed(float x, float floor, float size) => Pic("high bed", x, floor + size * .365f, size).Floating();

    /// <summary>
    /// Those inside are drawn between the back and the front. Their coordinates are those of the
    /// page and aren't counted from the box, so they don't follow when x or y changes.
    /// </summary>
    static Node Box(float x, float y, float size, params Node[] who) => AsOne([Pic("box inside", x, y, size).Floating(), .. who, Pic("box", x, y, size)]);

    // One for each line and question.
    static Node[] AtBedtime() =>
    [
        Bedroom(1.5f, 200, -200,
            Bed(-60, -1080, 2000),
            Pic("mouse sleeps", -560, 70, 330),
            Friend("🐈", 260, Pose.Sleep, 2, -110).FacingRight(),
            Pic("💤", 640, 330, 220)),
        Bedroom(1.8f, 0, 400,
            Scenic.Box(0, 0, 1920, 1080, 0, "#1A124470"),
            Bed(-60, -350, 2300),
            Friend("🐈", -160, Pose.Lie, 1.9f, -345).FacingRight(),
            Pic("🧦", -700, -270, 190),
            Friend("🐁", 560, Pose.Hold, 1.7f, -345, "🧀")),
        // The ball is the dog's.
        Bedroom(1.6f, -300, 60,
            Friend("🐕", -470, Pose.Sit, 2.2f, -400).FacingRight(),
            Box(200, -170, 1150, Pic("⚽", 170, 0, 580).Floating(), Pic("chick sits", 500, -30, 340))),
        Bedroom(1.2f, 0, 60,
            Bed(-40, -345, 1250),
            Friend("🐈", 130, Pose.Lie, 1, 240).FacingRight(),
            Friend("🐕", -20, Pose.Lie, 1, -345).FacingRight()),
        Bedroom(1.7f, -300, 0,
            Bed(-620, -900, 1700),
            Pic("🧸", -400, 135, 470),
            Box(520, -200, 800, Pic("⚽", 500, -70, 430), Pic("mouse waves", 730, -90, 300))),
        Bedroom(1.3f, 200, 60,
            Bed(540, -200, 800),
            Friend("🐕", 600, Pose.Cheer, .8f, 170),
            Box(-380, -230, 1000, Pic("cat waves", -380, 70, 880).Floating())),
        Bedroom(1.2f, 0, 60,
            Scenic.Box(0, 0, 1920, 1080, 0, "#1A124490"),
            Bed(130, -345, 1250),
            Pic("⚽", 240, 318, 220),
            Pic("lantern light", 130, -200, 720),
            Pic("🧸", 130, -220, 250),
            Pic("🔦", 400, -290, 130),
            Friend("pip", -660, Pose.Hush, 1.5f, -520).Looks(8)),
    ];
}
