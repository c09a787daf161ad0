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
