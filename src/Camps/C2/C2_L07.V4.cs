namespace Kestova.Camps;

// Small letters sing with those who have them.
public sealed partial class C2_L07
{
    // Lanterns shine when they are sung, the moon is a dance floor, and each letter has a page for whoever it brings.
    public Node V4()
    {
        var song = new C3_L07_V4();
        var scene = song.Stage("owl", new(Place.Zoo, Mood.Night), "mei",
            [
                Friend("🐺", -600, Pose.Cheer, .85f, -420),
                Friend("mei", -200, Pose.Cheer, .9f, -380),
                Friend("owl", 200, Pose.Cheer, .9f, -380),
                Friend("fox", 600, Pose.Cheer, .85f, -420),
            ],
            18,
            ["Small w, small x, sing with me!", "Good night, wolf, and good night, fox!"],
            ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));
        foreach (var lantern in song.a_btns)
        {
            var paper = lantern.Node["default"].Get<Shape>()!;
            (paper.Color, paper.Bottom, paper.Radius) = ("#FFF3C9", "#F3C77A", 120);
            lantern.Node["sel"].Get<Shape>()!.Radius = 120;
            lantern.Node.Add(Box(0, 170, 130, 26, 8, "#B5543F"), 0);
            lantern.Node.Add(Box(0, -170, 130, 26, 8, "#B5543F"), 0);
        }
        song.ActedOut(scene.Lying(AsOne(
            Oval(0, -560, 1900, 1500, "#FFF3C4", "#F2C978"),
            Oval(-560, -330, 260, 90, "#F0D08A"), Oval(330, -360, 330, 100, "#F0D08A"), Oval(480, 30, 170, 70, "#F7DFA0"), Oval(-240, 60, 210, 80, "#F7DFA0"),
            Cord("#D9B27A", 8, new(-1000, 500), new(-600, 440), new(0, 420), new(600, 440), new(1000, 500)))),
            (Close(Place.Forest, Mood.Night, Pic("🌕", 0, 110, 640), Friend(Wolf, 0, Pose.Cheer, 1.4f, -460)),
                // Now the worm sings, too.
                Close(Place.Forest, Mood.Night, Pic("🌕", -200, 110, 640), Friend(Wolf, -260, Pose.Cheer, 1.3f, -460).FacingRight(), Friend(Worm, 330, Pose.Cheer, 1.2f, -450))),
            (Close(Place.Street, Mood.Evening, Friend("fox", 0, Pose.Stand, 1.1f, -330).InAHole().Feels(Feeling.Laughs), Pic("front of a box", 0, -300, 640)),
                // An ox has an x, too.
                Close(Place.Farm, Friend("fox", 0, Pose.RideAHorse, 1, -460, "🐂"))),
            (Close(Place.Playground, Friend("mei", -130, Pose.PointUp, 1, -470), Pic("🪀", 290, -60, 380).Bobs(0, -140, .1f, .4f).Bobs(0, -140, 1, .4f)),
                // It has caught her.
                Close(Place.Playground, Mood.Evening, Friend("owl", -60, Pose.Head, 1, -470).Feels(Feeling.Surprised),
                    Pic("🪀", 60, -250, 330).Wobbles(16, .1f).Wobbles(16, .7f), Friend("mei", 480, Pose.Laugh, .85f, -450))),
            (Close(Place.Desert, Mood.Evening, Friend("🦓", 0, Pose.Cheer, 1.4f, -460)),
                // Ducks know what stripes on a road are for.
                Close(Place.Street, Friend("🦓", 0, Pose.Lie, 1.7f, -480),
                    AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐥", 90 + i * 150, Pose.Walk, .5f, -250 - i * 40))))));
        // Each letter is heard with its word.
        song.alphabet = ["w, w, wolf.", "x, x, fox.", "y, y, yo-yo.", "z, z, zebra."];
        foreach (var (button, line) in song.a_btns.Zip(song.alphabet)) button.Node.Name = line;
        return scene;
    }
}
