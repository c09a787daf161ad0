/*
 * Asks six questions, each with a sentence and three framed photos, of which one fits. Which turns
 * the sentence, the name of the right photo, the reply and the photos into a question page, and
 * attaches a further page that shows what happened next. Hour draws the photos and the follow-up
 * scenes alike, and AskOnPages strings the questions together. A photo is known by its name, so
 * the right answer must equal one of the three names exactly.
 */
using static Kestova.Camps.Musicians;

namespace Kestova.Camps;

public sealed partial class C8_L20
{
    // Three photos hang on a wall, and a sentence tells which one is meant. It was taken just before something happened.
    public Node V2()
    {
        // The floor for figures in the photos and in the scenes that follow. Animals on another's
        // back are given a higher y, such as -80 for the cat on the dog at -400.
        const float foot = -400;
        // The index sets the place: (i - 1) * 620 gives -620, 0 and 620, and a width of 575 leaves
        // 45 between frames. A fourth photo would land at 1240, out of balance with the rest. The
        // follow-up page stands before the photos in the parameter list, though it is seen after
        // them, because params must come last.
        static QuestionPage Which(string line, string right, string told, Node next, params IEnumerable<(string Name, Node Page)> photos) =>
            new QuestionPage(line, right, Page(new Backdrop(Place.LivingRoom, Mood.Evening) { IsCalm = true },
                photos.Select((photo, i) => Pictured(photo.Name, photo.Page, (i - 1) * 620, 20, 575, 690))), told).Then(next);
        // Photo and follow-up share one scale of 1.3, so a figure keeps its proportions from one
        // to the other. In the first five questions the follow-up also stays in the place of the
        // right photo and changes only the light or weather, as from the kitchen at night to the
        // kitchen by day.
        static Node Hour(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.3f, hour, with);
        // The shouting and the whispering photo share place, light, size and position, so the pose
        // alone tells them apart. The sleeping one is built separately because it needs night and
        // another size.
        static Node Zarir(Pose pose) => Hour(Place.Mountains, Mood.Day, Friend("zarir", 0, pose, 1.4f, foot));

        // The right photo moves about: it is second, first, third, second, first and third, so
        // each place is right twice. Reordering the photos of a question changes that balance but
        // not the answer, which goes by name.
        return AskOnPages(Place.LivingRoom, "panda",
            Which("All our spoons had gone! Find the robber.", "robber", "He gave back every spoon. He was a good robber.",
                Hour(Place.Kitchen, Mood.Day, Friend(Robber, -330, Pose.Hold, 1.35f, foot, "🥄").Feels(Feeling.Shy), Friend("mouse", 360, Pose.Hold, 1.7f, foot, "🥄").Feels(Feeling.Happy)),
                ("cook", Hour(Place.Kitchen, Mood.Day, Friend("👨🏻‍🍳", 0, Pose.Cook, 1, foot))),
                ("robber", Hour(Place.Kitchen, Mood.Night, Friend(Robber, 0, Pose.Carry, 1.15f, foot, "sack"))),
                ("policeman", Hour(Place.Street, Mood.Day, Friend("👮🏻", 0, Pose.Stand, 1.1f, foot)))),
            Which("Mei wanted to be a musician. Which photo is it?", "musician", "A musician needs good ears and kind neighbours.",
                Hour(Place.Street, Mood.Night, Friend("mei", -380, Pose.PlayTheViolin, 1.4f, foot), Friend("grandpa", 330, Pose.Ears, 1.05f, foot, wears: "nightcap").Feels(Feeling.Tired)),
                ("musician", Hour(Place.Street, Mood.Evening, Friend("mei", 0, Pose.PlayTheViolin, 1.4f, foot))),
                ("reader", Hour(Place.Room, Mood.Day, Friend("mei", 0, Pose.Read, 1.4f, foot))),
                ("player", Hour(Place.Park, Mood.Day, Friend("mei", 60, Pose.Kick, 1.35f, foot)))),
            Which("Four old friends lived in this house.", "lived", "They lived there, happy and loud.",
                Hour(Place.Forest, Mood.Night, Pic("soft light", -100, 0, 1500).Floating(), Home(-160, -60, .92f), Pic("🎶", 560, 300, 260).Floating().Comes(.2f),
                    Friend("owl", 660, Pose.Ears, 1, foot, wears: "nightcap")),
                ("ran", Hour(Place.Hills, Mood.Day, Animal(Donkey, -130, 1, -230, pose: Pose.Jump), Animal(Dog, 190, .9f, foot, pose: Pose.Jump))),
                ("tower", Hour(Place.Forest, Mood.Night, Stand(-90, 1, y: foot))),
                ("lived", Hour(Place.Forest, Mood.Evening, Home(0, -110, .72f)))),
            Which("There was no chair, so the cat stood on the dog.", "stood", "She stood on the dog and sang in the rain.",
                Hour(Place.Garden, Mood.Rain, Pic("☂️", 60, 300, 460).Floating().Comes(.4f), Animal(Dog, -100, 1.45f, foot), Animal(Cat, 0, 1.05f, -55),
                    Pic("🎵", 480, 200, 250).Floating().Comes(.3f)),
                ("slept", Hour(Place.Room, Mood.Day, Animal(Dog, 0, 1.2f, foot, pose: Pose.Sleep), Animal(Cat, 60, 1, -230, pose: Pose.Sleep))),
                ("stood", Hour(Place.Garden, Mood.Day, Animal(Dog, -30, 1.35f, foot), Animal(Cat, 50, 1, -80))),
                ("sat", Hour(Place.Room, Mood.Evening, Animal(Cat, -210, 1.2f, foot, pose: Pose.Sit), Animal(Dog, 190, 1.2f, foot, pose: Pose.Sit)))),
            Which("They were far away and couldn't hear him. So Zarir shouted.", "shouted", "\"Hello!\" shouted the mountain.",
                Hour(Place.Mountains, Mood.Evening, Friend("zarir", -420, Pose.Listen, 1.4f, foot).Feels(Feeling.Surprised), Says("HELLO!", 330, 260, 700),
                    Friend("🐐", 480, Pose.Sit, 1, foot).Feels(Feeling.Surprised)),
                ("shouted", Zarir(Pose.Shout)), ("whispered", Zarir(Pose.Hush)), ("asleep", Hour(Place.Mountains, Mood.Night, Friend("zarir", 30, Pose.SleepInBed, 1.15f, foot)))),
            Which("Who woke everybody up at five in the morning? A cockerel.", "cockerel", "A cockerel has no off button.",
                Hour(Place.Bedroom, Mood.Evening, Friend("bear", 260, Pose.Ears, 1.35f, foot).Feels(Feeling.Tired), Animal(Rooster, -330, 1.5f, foot, pose: Pose.Cheer),
                    Pic("🎵", -700, 280, 200).Floating().Comes(.3f)),
                ("owl", Hour(Place.Forest, Mood.Night, Friend("🦉", 0, Pose.Sit, 1.6f, foot))),
                ("duck", Hour(Place.River, Mood.Day, Friend("🦆", 0, Pose.Sit, 1.5f, foot))),
                ("cockerel", Hour(Place.Farm, Mood.Evening, Animal(Rooster, 0, 1.5f, foot, pose: Pose.Cheer)))));
    }
}
