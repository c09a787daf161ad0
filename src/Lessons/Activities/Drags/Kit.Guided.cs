using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Drag practices that are told first: letters, bags, a ship, and somebody who hides.
public static partial class Kit
{
    /// <summary>One activity after the other in a single part. All but the last must be such as hand over, like <see cref="Pack"/>.</summary>
    public static Node InStages(params IReadOnlyList<Node> stages)
    {
        for (var i = 0; i < stages.Count - 1; i++) stages[i].Get<IntroDragPartNext>()!.m_nextObject = stages[i + 1];
        return Scene(Script(new Stages()), stages.Select((stage, i) => i == 0 ? stage : Later(stage)));
    }

    /// <summary>Somebody hides here and there, and then the child does the hiding: <c>WhereIs("cat", "🐱", ("in the basket", "🧺"), ("under the tree", "🌳"), …)</c>.</summary>
    public static Node WhereIs(string name, Sprite who, params IReadOnlyList<(string Where, Sprite Thing)> spots)
    {
        var part = Script(new IntroNextDrag { introSectionCount = spots.Count - 1 });
        part.problems =
        [
            .. spots.Select(spot => Told($"Where is the {name}?", $"The {name} is {spot.Where}.", spot.Where)),
            // In another order than before.
            .. spots.Select((_, i) => spots[(i * (spots.Count % 2 == 0 ? 3 : 2) + 1) % spots.Count].Where).Select(where => Told($"Put the {name} {where}.", $"Yes! The {name} is {where}.", where)),
        ];
        var step = Math.Min(460, 1760f / spots.Count);
        var size = Math.Min(330, step * .72f);
        part.mainTrans = Group("places", 0, -45, 1800, 500, spots.Select((spot, i) =>
        {
            var (x, y, isBehind) = spot.Where.Split(' ')[0] switch
            {
                "in" when spot.Where.StartsWith("in front", StringComparison.Ordinal) => (0f, -.3f, false),
                "in" => (0, .36f, true),
                "on" => (0, .42f, false),
                "under" => (0, -.38f, false),
                "behind" => (.34f, .1f, true),
                _ => (.6f, -.2f, false),
            };
            var there = Later("henry", Pic(who, x * size, y * size, size * .55f));
            var thing = Pic(spot.Thing, 0, 0, size);
            return Group(spot.Where, (i - (spots.Count - 1) / 2f) * step, 0, step * .9f, size * 1.7f, [new Hitbox { Size = new(step * .9f, size * 1.2f) }, .. isBehind ? new[] { there, thing } : [thing, there]]);
        }));
        part.henryTrans = Group(name, 0, -262, 200, 200, new Picture(who), new DragHenry(), WrongSign(130));
        return On(Lesson.Here, Scene(part, part.mainTrans, part.henryTrans));

        static Question Told(string line, string more, string answer) => new() { _questionText = line, _questionAudio = Spoken(line), _extraQuestion = more, _extraAudio = Spoken(more), _answer = answer };
    }
}
