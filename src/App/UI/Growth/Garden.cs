using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>What a child has learnt, for one who can't read: a flower for every lesson, a tree for every ten, and the animals of its camps among them.</summary>
public sealed class Garden : Component
{
    const int FlowersInTree = 10;

    static readonly Sprite[] flowers = ["🌷", "🌻", "🌼", "🌹", "🌸", "🌺"], trees = ["🌳", "🌲", "🌴"];

    public Node Build(string name) => new(name) { With = { this, new Mask { Radius = 36 } } };

    /// <summary>Plants it anew for these results.</summary>
    public void Plant(IEnumerable<LearnHistory> results)
    {
        var lessons = results.Where(r => r.lesson_id != LearnData.TestLesson).Select(r => (r.level_id, r.lesson_id)).Distinct().ToList();
        Node.DestroyChildren();
        Node.Add(Cover("sky", Color.Sky)).Get<Shape>()!.Bottom = Color.LightSky;
        Add("☀️", .93f, .84f, .2f);
        AddHill(.25f, .52f, Color.LightGrass);
        AddHill(.8f, .46f, Color.Grass);
        AddAll(lessons.Count / FlowersInTree, i => trees[i % trees.Length], .42f, .4f);
        AddAll(lessons.Select(l => l.level_id).Distinct().Order().Select(HomeScene.Animal).ToList(), .26f, .26f);
        AddAll(lessons.Count % FlowersInTree, i => flowers[i % flowers.Length], .1f, .2f);
        // Two friends wait for the first flower.
        var size = Node.Height / 830;
        if (lessons.Count == 0) Node.Add(Group("first", 0, 0, 0, 0,
            Kit.Friend("pip", -Node.Width * .3f, Pose.Wave, size, -Node.Height * .42f), Kit.Friend("bear", Node.Width * .3f, Pose.Point, size, -Node.Height * .42f),
            Pic("🌱", 0, -Node.Height * .18f, Node.Height * .3f, new Springy()),
            Text("学完一课，就开一朵花！", 40, 0, Node.Height * .41f, Node.Width - 60)));
    }

    void AddAll(int count, Func<int, Sprite> picture, float y, float size) => AddAll([.. Enumerable.Range(0, count).Select(picture)], y, size);

    // Everything keeps its place when more comes: each stands in the widest gap that the others leave.
    void AddAll(List<Sprite> pictures, float y, float size)
    {
        for (var i = 0; i < pictures.Count; i++) Add(pictures[i], .07f + .86f * ((3 * y + i * .618034f) % 1), y + .05f * (i % 3), size, new Springy());
    }

    void Add(Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> with) =>
        Node.Add(Pic(picture, (x - .5f) * Node.Width, (y - .5f) * Node.Height, size * Node.Height, with)).Get<Picture>()!.Touchable = true;

    void AddHill(float middle, float top, Color color)
    {
        var size = new Vector2(1.3f * Node.Width, 1.6f * Node.Height);
        Node.Add(new Node("hill") { Position = new((middle - .5f) * Node.Width, (top - .5f) * Node.Height - size.Y / 2), Size = size, With = { new Shape { Color = color, Oval = true, Touchable = false } } });
    }
}
