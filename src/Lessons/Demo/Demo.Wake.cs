/*
 * Lets the child wake three sleeping animals by tapping them. A tap calls Wake, which takes the 💤
 * away and runs Greet; that says good morning, counts the animal and finishes the part at the last
 * one.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Touch all who sleep, and they wake up.</summary>
public class WakeThem : Part
{
    int awake;

    protected override void OnStart() => Say("Good morning! Wake them up.");

    public void Wake(Node animal)
    {
        // The 💤 also tells who still sleeps, so a second tap neither greets nor counts again.
        if (!animal["💤"].Active) return;
        animal["💤"].Hide();
        Run(Greet(animal.Name));
    }

    Steps Greet(string name)
    {
        yield return Say($"Good morning, {name}!");
        if (++awake == Node.Children.Count) FinishPart();
    }
}

public sealed partial class Demo
{
    public Node wake()
    {
        var part = new WakeThem();
        Node Sleeper(string name, Sprite picture, float x) => Tappable(name, picture, x, 60, 340, part.Wake, Pic("💤", 130, 180, 140));

        return Scene(part, new Backdrop(Place.Hills), Sleeper("cat", "🐱", -500), Sleeper("dog", "🐶", 0), Sleeper("bear", "🐻", 500));
    }
}
