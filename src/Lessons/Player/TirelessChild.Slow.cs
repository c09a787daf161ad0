namespace Kestova.Lessons;

// The children who take their time.
public sealed partial class TirelessChild
{
    // So long it thinks, and holds things.
    const float Thought = 3, Held = 4;

    Referee? referee;

    /// <summary>What the part tells and asks a child that makes no mistakes.</summary>
    public IReadOnlySet<string> Questions { get; init; } = new HashSet<string>();

    /// <summary>Plays a part without mistakes to learn what it asks, and then slowly.</summary>
    public static Result FinishSlowly(string key, Temper temper, Func<LessonStage> open, string? album = null, string? board = null)
    {
        var (mistakes, lines) = (new Dictionary<string, int>(), new HashSet<string>());
        for (var plays = 0; plays < Lessons; plays++)
        {
            var stage = open();
            if (new TirelessChild(stage) { Knows = true, IsAttentive = false, Mistakes = mistakes, Onlooker = () => lines.Add(stage.Subtitle) }.Finish(key) is { IsGood: false } or { Slips: 0 }) break;
            // Where nobody knows all answers, as in games with pairs, it may have been a reply.
            lines.Clear();
        }
        return new TirelessChild(open()) { Temper = temper, Knows = true, IsAttentive = temper == Temper.Thoughtful, Mistakes = mistakes, Questions = lines, Album = album, Lines = board }.Finish(key);
    }

    // The questions in which it has erred already.
    readonly HashSet<string> erred = [];

    // Does it look for something wrong?
    bool errs, hasErred;

    void Think()
    {
        var ends = Ends;
        Listen();
        Wait(Thought, () => Ends > ends);
        LookForQuestion();
        if (Ends > ends) return;
        if (stage.Player.nextButtonObj is { Shown: true } next) stage.Tap(next);
        else
        {
            // Where a mistake leads on, it doesn't err all the time.
            errs = !hasErred && erred.Add(Question());
            Try();
            (hasErred, errs) = (errs, false);
        }
        stage.World.PointerMove(new(World.Width / 2, -200));
    }

    void Fumble()
    {
        var (ends, cheers) = (Ends, stage.Player.Cheers);
        Listen();
        if (Ends > ends) return;
        if (stage.Player.nextButtonObj is { Shown: true } next)
        {
            stage.Tap(next);
            return;
        }
        var question = Question();
        Node[] things = [.. stage.Player.mainPanelTrans!.Tree().Where(n => n.Shown && n.IsTouched() && n.Width < World.Width / 2)];
        Try();
        if (!stage.Until(() => stage.Player.Cheers > cheers, .6f) || Ends > ends || things.Length == 0) return;
        // A right answer fills the stage, or the next question comes while something is still held.
        for (var touches = 0; touches < 2 && Hidden(things).ElementAtOrDefault(touches) is { } thing; touches++)
        {
            referee!.Innocent = "only the picture that lies over it was touched";
            stage.Tap(thing);
            Wait(.3f);
        }
        bool IsOver() => Ends > ends || Question() != question;
        if (!IsOver()) Hold(things[dice.Next(things.Length)].Middle, things[dice.Next(things.Length)].Middle, IsOver);
        Wait(.5f);
        referee!.Innocent = null;
    }

    IEnumerable<Node> Hidden(Node[] things)
    {
        var sight = Sight.Of(stage.World);
        // What sticks out of the stage isn't hidden by a picture.
        bool IsInside(Node thing) => new[] { thing.Corner, thing.Corner + thing.Extent }.All(corner => stage.World.Root.Holds(stage.World.Root.FromWorld(thing.FromHere(corner))));
        return things.Where(thing => thing.Alive() && thing.Shown && IsInside(thing) && Eyes.Reach(sight, thing).Free.Count == 0);
    }

    void Hold(Vector2 thing, Vector2 place, Func<bool> until)
    {
        var world = stage.World;
        referee!.Innocent = "it was held while the question changed";
        world.PointerDown(thing);
        world.PointerMove(thing + new Vector2(Trembling, 0));
        // Where nothing changes it may be a mistake after all.
        if (!stage.Until(until, Held))
        {
            referee.Innocent = null;
            referee.Act();
        }
        stage.Run(.2f);
        world.PointerMove(place);
        world.PointerUp(place);
        stage.Run(.2f);
    }
}
