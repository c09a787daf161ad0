/*
 * Builds a choosing exercise of six questions, each asking which of three pictures fits a line. V2
 * hands the questions to AskOnPages, and Who makes one question page out of a line, the name of
 * the right picture, a place with its hour, a reply, a view of what came of it and the three named
 * pictures. The right answer is tied to its picture by name alone, so the second argument of Who
 * has to equal one of the three names. The named pictures take their columns from their order in
 * the list.
 */
using static Kestova.Camps.Musicians;

namespace Kestova.Camps;

public sealed partial class C8_L20
{
    // Each of them stands where it happened, between two others.
    static QuestionPage Who(string line, string right, Place place, Mood hour, string reply, Node next, params IEnumerable<(string Name, Node Stands)> three) =>
        new QuestionPage(line, right, View(place, hour, 1.3f, 0, 60, three.Select((one, i) => Spot(one.Name, -580 + i * 580, -110, 540, 660, one.Stands))), reply).Then(next);

    // What the neighbours remember of the four, and what happened next.
    public Node V2()
    {
        // Who puts the three spots at -580, 0 and 580 by their index, while the figures carry an x
        // of their own close to that: cook -640, policeman 0, robber 620. Whoever swaps two
        // entries must swap the x in their figures as well. The right one stands third, first,
        // second, second, third and first, so its column gives nothing away. Where a picture has
        // several pieces, AsOne joins them, since a name goes with one node. The view in each call
        // is handed to Then and repeats the question's story a moment later, as with the cook's
        // kitchen by night and then by day.
        return AskOnPages(Place.LivingRoom, "panda",
            Who("All our spoons are gone! Find the robber.", "robber", Place.Kitchen, Mood.Night, "He gave back every spoon. He was a good robber.",
                View(Place.Kitchen, Mood.Day, 1.3f, Friend(Robber, -330, Pose.Hold, 1.35f, Feet, "🥄").Feels(Feeling.Shy), Friend("mouse", 360, Pose.Hold, 1.7f, Feet, "🥄").Feels(Feeling.Happy)),
                // All three have a sack.
                ("cook", Friend("👨🏻‍🍳", -640, Pose.Carry, .95f, Feet, "sack")),
                ("policeman", Friend("👮🏻", 0, Pose.Carry, 1, Feet, "sack")),
                ("robber", Friend(Robber, 620, Pose.Carry, 1.05f, Feet, "sack"))),
            Who("Somebody wanted to be a musician. Who was it?", "musician", Place.Park, Mood.Evening, "A musician needs good ears and kind neighbours.",
                View(Place.Street, Mood.Night, 1.3f, Friend("mei", -380, Pose.PlayTheViolin, 1.4f, Feet), Friend("grandpa", 330, Pose.Ears, 1.05f, Feet, wears: "nightcap").Feels(Feeling.Tired)),
                ("musician", Friend("mei", -580, Pose.PlayTheViolin, 1.4f, Feet)),
                ("reader", Friend("panda", 0, Pose.Read, 1.3f, Feet)),
                ("player", Friend("jun", 620, Pose.Kick, 1.3f, Feet))),
            Who("Four old friends lived here.", "lived", Place.Forest, Mood.Evening, "They lived there, happy and loud.",
                View(Place.Forest, Mood.Night, 1.3f, Pic("soft light", -100, 0, 1500), Home(-160, -60, .92f), Pic("🎶", 560, 300, 260).Comes(.2f),
                    Friend("owl", 660, Pose.Ears, 1, Feet, wears: "nightcap")),
                ("snail", Friend("🐌", -740, Pose.Stand, .95f, Feet)),
                ("lived", Home(-20, -100, .74f)),
                ("tent", AsOne(Pic("⛺", 690, -190, 470), Friend("🦔", 700, Pose.Sit, .6f, Feet)))),
            Who("There was no chair, so the cat stood on the dog.", "stood", Place.Garden, Mood.Rain, "She stood on the dog and sang in the rain.",
                View(Place.Garden, Mood.Rain, 1.3f, Pic("☂️", 60, 300, 460).Comes(.4f), Animal(Dog, -100, 1.45f, Feet), Animal(Cat, 0, 1.05f, -55),
                    Pic("🎵", 480, 200, 250).Comes(.3f)),
                ("sat", AsOne(Animal(Cat, -760, 1.15f, Feet, pose: Pose.Sit), Animal(Dog, -420, 1.15f, Feet, pose: Pose.Sit))),
                ("stood", AsOne(Animal(Dog, 60, 1.35f, Feet), Animal(Cat, 130, 1, -80))),
                ("slept", AsOne(Animal(Dog, 650, 1.25f, Feet, pose: Pose.Sleep), Animal(Cat, 690, 1, -235, pose: Pose.Sleep)))),
            Who("They were far away and couldn't hear him. Who shouted?", "shouted", Place.Mountains, Mood.Day, "\"Hello!\" shouted the mountain.",
                View(Place.Mountains, Mood.Evening, 1.3f, Friend("zarir", -420, Pose.Listen, 1.4f, Feet).Feels(Feeling.Surprised), Says("HELLO!", 330, 260, 700),
                    Friend("🐐", 480, Pose.Sit, 1, Feet).Feels(Feeling.Surprised)),
                ("whispered", Friend("fox", -580, Pose.Hush, 1.3f, Feet)),
                ("asleep", Friend("bear", 0, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Asleep)),
                ("shouted", Friend("zarir", 580, Pose.Shout, 1.35f, Feet))),
            Who("A cockerel woke everybody up at five in the morning. Where is he?", "cockerel", Place.Farm, Mood.Evening, "A cockerel has no off button.",
                View(Place.Bedroom, Mood.Evening, 1.3f, Friend("bear", 260, Pose.Ears, 1.35f, Feet).Feels(Feeling.Tired), Animal(Rooster, -330, 1.5f, Feet, pose: Pose.Cheer),
                    Pic("🎵", -700, 280, 200).Comes(.3f)),
                ("cockerel", Animal(Rooster, -560, 1.35f, Feet, pose: Pose.Sit)),
                ("owl", Friend("🦉", 40, Pose.Sit, 1.4f, Feet)),
                ("duck", Friend("🦆", 600, Pose.Sit, 1.4f, Feet))));
    }
}
