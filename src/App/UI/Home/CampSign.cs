/*
 * Shows a camp's number and animal in a pill; Build makes the node, and both stay blank until Show
 * is called.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Says whose lessons these are: the camp's animal and number.</summary>
public sealed class CampSign : Component
{
    readonly Label campLabel = new("", 54) { Weight = 800, Wrap = false };
    readonly Picture animal = new();

    public Node Build(float x) => Pill("campLabel", x, 440, 370, 112, Color.White, this,
        new Node("animal") { Position = new(-126, 0), Size = new(82, 82), With = { animal } },
        new Node("text") { Position = new(42, 0), Size = new(236, 100), With = { campLabel } });

    /// <summary>
    /// The number is shown as given, but the animal is clamped: 13 gets that of camp 12.
    /// </summary>
    public void Show(int camp) => (campLabel.Text, animal.Sprite) = ($"Camp {camp}", HomeScene.Animal(camp));
}
