/*
 * Changes a finished scene of sentences with gaps. GoOn adds a component that switches the scene's
 * consequences when the answer text fills or empties, and makes the writing in the gaps invisible.
 * Among gives each question its right word and two wrong ones, and needs a scene that already has
 * its part, words and questions.
 */
namespace Kestova.Camps;

static class WholeSentences
{
    /// <summary>Pictures go on (see <see cref="HappensWithWords"/>) as soon as their sentence is whole.</summary>
    public static Node GoOn(this Node scene)
    {
        scene.Add(new GoesOnWhenWhole());
        return scene.WithEmptyGaps();
    }

    /// <summary>A gap speaks for itself: nothing is written in it.</summary>
    public static Node WithEmptyGaps(this Node scene)
    {
        foreach (var gap in scene.AllBelow<InventorySlot>()) gap.Node.Child("text")?.Get<Label>()?.Color = Color.Clear;
        return scene;
    }

    /// <summary>With each sentence lie its word and two that fit there as well, but say something else: <c>.Among(("left", "right", "around"), …)</c>.</summary>
    public static Node Among(this Node scene, params IReadOnlyList<(string Word, string Other, string Another)> choices)
    {
        var part = scene.AllBelow<GapQuizPart>().First();
        // Must be read before the copies below are added: they all get number 0, and a number that
        // occurs twice makes ToDictionary throw. For the same reason Among can't be called twice
        // on a scene.
        var homes = scene.AllBelow<DraggableItem>().ToDictionary(word => word.itemIdx, word => word.Node.Parent!);
        var letters = OneSize(choices.SelectMany(c => new[] { c.Word, c.Other, c.Another }), SentenceBook.WordWidth - 50, 66);
        var (places, height) = SentenceBook.Whole.Words(3);
        foreach (var (i, right) in part.correctAnswerList.Index())
        {
            // Choices are found by the word's name, not by their order. A right word without a
            // choice makes First throw.
            var (_, other, another) = choices.First(c => c.Word == homes[right][0].Name);
            var question = part.quizItemsList[i];
            var place = FewAtOnce.PlaceFor(i, 3);
            foreach (var home in homes.Values.Where(home => home != homes[right])) question.Add(AsOne(new Instead { of = home }));
            question.Add(AsOne(Lies(Renamed(homes[right].Copy(), other), place + 1), Lies(Renamed(homes[right].Copy(), another), place + 2)));
            Lies(homes[right], place);
        }
        return scene;

        static Node Renamed(Node home, string word)
        {
            home.Name = $"home of {word}";
            home[0].Name = word;
            home[0].Get<DraggableItem>()!.itemIdx = 0;
            home[0].AllBelow<Label>().First().Text = word;
            return home;
        }

        Node Lies(Node home, int place)
        {
            // The remainder brings the two wrong words round to the free places: with the right
            // one in place 2 they go to 3 % 3 = 0 and 4 % 3 = 1.
            home.Position = places[place % 3];
            home.Size = home[0].Size = new(SentenceBook.WordWidth, height);
            home[0].AllBelow<Label>().First().FontSize = letters;
            return home;
        }
    }
}

public sealed class GoesOnWhenWhole : Component
{
    bool isWhole;

    protected override void OnFrame()
    {
        var now = Node.Get<GapQuizPart>()?.answerText is { Text.Length: > 0 };
        if (now == isWhole) return;
        isWhole = now;
        // When the text fills, only consequences whose parent is shown begin; when it empties, all
        // are switched off, even those of a question that has gone. ToArray settles the choice
        // first, because switching one on could show the parent of another.
        foreach (var then in Node.AllBelow<Consequence>().Where(then => !now || then.Node.Parent!.Shown).ToArray()) then.Node.Active = now;
    }
}
