namespace Kestova.Lessons;

// The child that doesn't listen.
public sealed partial class TirelessChild
{
    /// <summary>A careless child with a habit always takes the same place, and after a mistake the next one.</summary>
    public Habit? Follows { get; init; }

    void FollowHabit(Habit habit)
    {
        Listen();
        // A touch that comes too soon isn't heard.
        if (stage.Player.mainPanelTrans!.AllBelow<QuizPart>(hidden: false).LastOrDefault(quiz => quiz.questionNum >= 0) is { } quiz) Wait(10, () => quiz.canClick);
        if (stage.Player.nextButtonObj is { Shown: true } next)
        {
            stage.Tap(next);
            return;
        }
        var question = Question();
        // Of things that were tried equally often the habit chooses.
        if (Deeds(habit).Select(deed => (Name: question + deed.Name, deed.Act)).ToArray() is { Length: > 0 } deeds)
        {
            var (name, act) = deeds.MinBy(deed => tried.GetValueOrDefault(deed.Name));
            tried[name] = tried.GetValueOrDefault(name) + 1;
            act();
        }
        Wait(1);
    }

    IEnumerable<(string Name, Action Act)> Deeds(Habit habit)
    {
        Node[] shown = [.. stage.Player.mainPanelTrans!.Tree().Where(node => node.Shown)];
        var answers = shown.SelectMany(node => node.All<QuizPart>()).SelectMany(quiz => quiz.Choices).Where(choice => choice is { Shown: true, Touchable: true }).ToHashSet();
        var places = InOrder(shown.Where(node => node.Get<IDrop>() is not null || node.Get<Hitbox>() is not null)).ToArray();
        foreach (var thing in InOrder(shown.Where(node => node.IsTouched() && node.Get<InputField>() is null && (answers.Count == 0 || answers.Contains(node)))))
            if (thing.Get<IDrag>() is null) yield return (thing.Path, () => stage.Tap(thing));
            else
                foreach (var place in places.Where(place => Reaches(thing, place))) yield return ($"{thing.Path} to {place.Path}", () => stage.Drag(thing.Middle, place.Middle));

        IEnumerable<Node> InOrder(IEnumerable<Node> nodes) =>
            habit.Order(nodes, node => new(node.Middle - new Vector2(World.Width, World.Height) / 2, (node.FromHere(node.Extent) - node.FromHere(default)) / 2));
    }
}
