namespace Kestova.Camps;

/// <summary>Spell the animal, hear its riddle, and touch the card to see who it is.</summary>
public class C3_L02_V7 : CharacterPart;

/// <summary>The first question tells what to do. Whoever is found then flies to the place of the same name, where its child "Image" waits for it.</summary>
public class C3_L02_V8 : CardOneTapBlankPart
{
    protected override int? FirstDrawn => 1;

    protected override void OnStart()
    {
        After(1, () =>
        {
            Narrate(problems[0]._questionText, problems[0]._questionAudio);
            base.OnStart();
        });
    }

    protected override void Arrive(Node card, Node slot)
    {
        if (slot.Child("Image") is { } picture)
        {
            card.Hide();
            picture.Show();
            return;
        }
        Log.Info($"\"{slot.Name}\" has no picture of its own");
        base.Arrive(card, slot);
    }
}

/// <summary>With each riddle the one it's about and three others stand beside the barn, two on each side, and are large. Whoever is at home stays there.</summary>
public sealed class FourOutside() : OnEachQuestion<C3_L02_V8>(early: true)
{
    static readonly Vector2[] places = [new(-765, -215), new(770, 130), new(770, -215), new(-765, 130)];

    protected override void SetOut(C3_L02_V8 part, int asked)
    {
        foreach (var card in part.cardTransList) card.Hide();
        Node? Room(Node card) => part.slotTransList.FirstOrDefault(room => room.Name.EndsWith($" {card.Name}", StringComparison.Ordinal));
        static bool HasWheels(string? name) => name is "tractor" or "bike";
        var answer = part.problems[asked]._answer;
        var outside = part.cardTransList.Where(card => Room(card)?["Image"].Active != true);
        // An animal waits among animals.
        var four = outside.OrderByDescending(card => card.Name == answer)
            .ThenByDescending(card => HasWheels(card.Name) == HasWheels(answer))
            .ThenBy(card => (Array.IndexOf(part.cardTransList, card) * 5 + asked * 3) % part.cardTransList.Length)
            .Take(places.Length);
        foreach (var (i, card) in four.Index())
        {
            card.Position = places[(i + asked) % places.Length];
            card.Show();
        }
    }
}
