using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>Whatever the friends want to eat, the ants carry it away.</summary>
public sealed partial class C5_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's have a picnic!", "🧺");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Garden,
        Place.Park,
        Place.Meadow,
        Place.Forest,
        Place.Meadow,
        Place.Kitchen,
        Place.Hills,
    ];

    public override string[] Hosts => ["jun", "rabbit", "panda", "mei", "snail", "mei", "mei", "bear"];

    public override Word[] Words =>
    [
        new("picnic", "picnic", "Let's have a picnic under the tree!", "What can we do with a basket and a tree?"),
        new("sandwich", "🥪", "There is cheese in the sandwich.", "Where does the cheese hide?"),
        new("biscuit", "🍪", "The biscuit is round and sweet.", "What is round and says crunch?"),
        new("peanuts", "🥜", "The peanuts have hard shells.", "What lies inside a hard shell?"),
        new("lemonade", "lemonade", "I'm thirsty. I want some lemonade.", "What does a thirsty friend want?"),
    ];

    public override Phrase[] Phrases => [("Let's sit under the tree.", "🌳"), ("Do we have juice?", "🧃")];

    public override Phrase[] Tale => ["The friends carry a heavy basket up the hill.", "When they open it, the ants have already had their picnic."];

    [ModuleInitializer]
    internal static void Paint()
    {
        // It has eaten a whole plate of biscuits.
        Sprite.Paint("full bird", 512, canvas =>
        {
            Line(canvas, "M 210 460 V 500 M 186 502 H 232 M 302 460 V 500 M 280 502 H 326", "#F5A623", 14);
            Line(canvas, "M 256 70 Q 232 40 240 14 M 262 70 Q 268 36 296 26", "#C8174F", 20);
            Fill(canvas, "M 256 60 A 212 205 0 0 1 256 470 A 212 205 0 0 1 256 60 Z", "#FF6A8E", "#D91E56");
            Fill(canvas, "M 256 262 A 140 100 0 0 1 256 462 A 140 100 0 0 1 256 262 Z", "#FFE3D0", "#FFC2B0");
            Fill(canvas, "M 62 240 Q 4 250 14 330 Q 70 340 96 290 Z M 450 240 Q 508 250 498 330 Q 442 340 416 290 Z", "#D91E56", "#A90F42");
            Line(canvas, "M 148 190 Q 172 158 196 190 M 316 190 Q 340 158 364 190", "#4A1630", 14);
            Fill(canvas, "M 214 206 Q 256 178 298 206 Q 284 254 256 262 Q 228 254 214 206 Z", "#FFD24A", "#F09A1A");
        });
        Sprite.Paint("biscuit crumbs", 512, canvas =>
        {
            foreach (var (x, y, size) in new[] { (90f, 120f, 70f), (250, 60, 54), (400, 150, 76), (170, 280, 60), (330, 320, 70), (240, 440, 50) })
                Line(canvas, FormattableString.Invariant($"M {x} {y} l 14 8"), "#C98B45", size);
        });
    }
}
