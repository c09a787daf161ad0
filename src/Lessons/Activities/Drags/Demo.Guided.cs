using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Drag practices that are told first.
public sealed partial class Demo
{
    /// <summary>Each question has a thing of its own to look at.</summary>
    public Node begins() => On(Place.Classroom, FirstLetters([
        new("bus", "🚌", "The bus is yellow.", ""), new("hat", "👒", "Mum has a new hat.", ""),
        new("moon", "🌙", "The moon is bright.", ""), new("tree", "🌳", "The tree is tall.", "")]));

    /// <summary>Two bags are packed, and then the friends are there.</summary>
    public Node packing() => InStages(
        On(Place.Bedroom, Pack("🎒", "Tomorrow we fly to the beach! Let's pack the bag.", ("sunglasses", "🕶️"), ("swimsuit", "🩱"), ("hat", "👒"), ("ball", "🏐"))),
        On(Place.Kitchen, Pack("🧺", "We are hungry at the beach. Let's pack the basket, too.", ("sandwich", "🥪"), ("apple", "🍎"), ("juice", "🧃"))),
        Story(("Hooray! We are at the beach.", Page(Place.Beach, Friend("fox", 1150, wears: "👒").Walks(380).Does(Pose.Cheer, 3), Friend("pip", -1150).Walks(-420).Does(Pose.Cheer, 3), Pic("🧺", 0, -270, 230)))));

    /// <summary>Wrong letters let the ship sink.</summary>
    public Node missing() => MissingLetters([
        new("cat", "🐱", "", ""), new("bed", "🛏️", "", ""), new("sun", "☀️", "", ""), new("dog", "🐶", "", ""), new("pig", "🐷", "", ""), new("hen", "🐔", "", "")]);

    /// <summary>Somebody to bring to the right place.</summary>
    public Node hiding() => On(Place.Meadow, WhereIs("cat", "🐱", ("in the basket", "🧺"), ("on the chair", "🪑"), ("behind the tree", "🌳"), ("under the umbrella", "☂️")));

    /// <summary>The pointer shows more quickly how it is done.</summary>
    public Node quick() => Shadows([
        new("bird", "🐦", "The bird sings.", ""), new("fish", "🐟", "The fish swims.", ""), new("rabbit", "🐰", "The rabbit hops.", "")], quick: true);
}
