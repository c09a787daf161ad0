namespace Kestova.Lessons;

// What it can do with what it sees.
public sealed partial class TirelessChild
{
    IEnumerable<(string Name, Action Act)> Choices()
    {
        var panel = stage.Player.mainPanelTrans!;
        var shown = panel.Tree().Where(n => n.Shown && n != panel).ToList();
        parts = [.. shown.SelectMany(n => n.All<Part>())];
        // What counts its taps wants more of them.
        if (shown.Find(n => n.Name == "count" && n.Parent?.Get<Button>() is not null) is { Parent: { } counting })
        {
            yield return ($"tap {counting.Path}", () => Tap(counting));
            yield break;
        }
        // Who knows what belongs into the fields hands in nothing else.
        if (Trusts && shown.Find(n => Expected(n) is { } word && word != n.Get<InputField>()!.Text) is { } field)
        {
            yield return ($"type {Expected(field)}", () => Type(field, Expected(field)!));
            yield break;
        }
        var slots = shown.Where(n => n.Get<IDrop>() is not null || n.Get<Hitbox>() is not null).ToList();
        // Many letters want somebody who can spell, and errs now and then.
        var spelling = shown.SelectMany(n => n.All<Component>()).OfType<ISpelling>().FirstOrDefault();
        var letters = Temper == Temper.Careless ? null : shown.SelectMany(n => n.All<Component>()).OfType<ILetterTaps>().FirstOrDefault();
        foreach (var node in shown)
        {
            if (letters?.Misses(node) == !errs && dice.Next(Knows ? 400 : 40) > 0) continue;
            var isAvoided = node.Components.Any(c => c is IClick or IDrag) && IsRight(node) == errs;
            // Nobody finds words among a hundred letters by chance: it leaves out those that belong to none.
            if (node is { Name: "", Parent.Name: "letterArray" }) continue;
            if (!isAvoided && node.All<Component>().Any(c => c is IClick and not InputField && c is not Button { Interactable: false })) yield return ($"tap {node.Path}", () => Tap(node));
            if (node.Get<PenTask>() is { } task && IsOpen(task)) yield return ($"draw {node.Path}", () => stage.Draw(task.Way));
            // Nobody finds a telephone number by chance.
            if (node.Child("key 0") is not null && node.Child("display") is not null)
                foreach (var number in Words().Where(w => w.Any(char.IsDigit))) yield return ($"dial {number}", () => Dial(node, number));
            if (node.Get<InputField>() is { Interactable: true } && !(Trusts && Expected(node) is not null))
                foreach (var word in Results() ?? Words()) yield return ($"type {word}", () => Type(node, word));
            if (node.Get<IDrag>() is null || node.Get<InputField>() is not null || node.Get<ScrollView>() is not null) continue;
            foreach (var slot in slots)
                if (slot != node && Reaches(node, slot) && (Belongs(node, slot) is { } belongs ? belongs != errs : !isAvoided) && (spelling?.Wants(node, slot) != false || dice.Next(200) == 0)) yield return ($"drag {node.Path} to {slot.Path}", () => Drag(node.Middle, slot.Middle));
            if (slots.Count == 0) yield return ($"stroke {node.Path}", () => Drag(node.Middle - node.Extent * .3f, node.Middle + node.Extent * .3f));
        }
    }

    // Some scripts know better than their bases what is right: after a while it tries everything.
    bool Trusts => Knows && doubted.Tries < Doubts;

    Part[] parts = [];

    bool? IsRight(Node? thing)
    {
        for (; Trusts && thing is not null; thing = thing.Parent)
            if (parts.Select(part => part.IsRight(thing)).FirstOrDefault(right => right is not null) is { } isRight) return isRight;
        return null;
    }

    bool? Belongs(Node thing, Node place) => Trusts ? parts.Select(part => part.Belongs(thing, place)).FirstOrDefault(belongs => belongs is not null) : null;

    string? Expected(Node node) => node.Get<InputField>() is { Interactable: true } field && parts.Select(part => part.Expects(field)).FirstOrDefault(word => word is not null) is { } word ? errs ? word + "s" : word : null;

    // A card that already lies in its slot isn't dragged there again.
    static bool Reaches(Node item, Node slot) => item.Parent != slot && (item.Middle - slot.Middle).Length() > 12;

    void Dial(Node phone, string number)
    {
        // What it tried before doesn't belong to it.
        for (var i = 0; i < 12 && phone["display"].Get<Label>() is { Text.Length: > 0 }; i++) stage.Tap(phone["key *"]);
        foreach (var key in number)
        {
            referee?.Act();
            if (phone.Child($"key {key}") is { Shown: true } button) stage.Tap(button);
            // It hears each key before it presses the next one.
            Wait(.5f, () => IsQuiet);
        }
    }

    void Type(Node field, string word)
    {
        field.Get<InputField>()!.Text = "";
        stage.Tap(field);
        stage.World.TypeText(word);
        stage.World.KeyDown(Key.Enter);
        stage.Frame();
    }

    // Whoever counts writes numbers and nothing else.
    IEnumerable<string>? Results() => stage.Player.mainPanelTrans!.Below<ICounting>()?.Results;

    // The child knows the lesson's words: every answer that the part names.
    IEnumerable<string> Words() => stage.Player.mainPanelTrans!.AllBelow<Part>()
        .SelectMany(part => part.GetType().GetFields().Select(f => f.GetValue(part)))
        .SelectMany(value => value switch
        {
            IEnumerable<Question> questions => questions.Select(q => q._answer),
            IEnumerable<BigQuestion> questions => questions.Select(q => q._answer),
            IEnumerable<QuestionWrong> questions => questions.Select(q => q._answer),
            string[] answers => answers,
            int[] numbers => numbers.Select(n => $"{n}"),
            string answer => [answer],
            _ => [],
        })
        .SelectMany(a => a.Split(',').Prepend(a)).Where(a => a.Length is > 0 and < 40).Distinct();
}
