using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Each word is read beside its piece of furniture, and somebody uses that at once.
public sealed partial class C10_L22
{
    static Node InArmchair(string who, float x, Pose pose = Pose.Sit, float size = 1.1f) => AsOne(Pic("armchair", x, -130, 620), Friend(who, x, pose, size, -330));

    public Node V7()
    {
        Node tired = Friend("panda", -620, Pose.Head, 1).Feels(Feeling.Tired), cat = Friend("🐈", -600, Pose.Stand, 1.3f), owl = Friend("owl", -560, Pose.Ask, 1.15f), dark = Pic("☀️", -60, 130, 430);
        return AskOnPages(Place.Museum, "mei",
            Reads("Sofas, tables, chairs: one word for all of them!", "furniture", ["fruit", "furniture", "cushion"],
                Page(Place.Street, Friend("dad", -640, Pose.Pull, 1).AtIt(), Pic("🚚", 20, -60, 760)),
                Pic(Sofa, -60, 270, 330).Moves(-60, 400, .1f, .4f).Moves(-60, 270, .5f, .3f), Pic("🪑", 190, 290, 230), Friend("🐈", -60, Pose.Sleep, .6f, 330).Meant()),
            Reads("It's soft, and it lives on the sofa.", "cushion", ["cushion", "curtains", "painting"],
                Page(Place.LivingRoom, Furniture("sofa", -60, -250, 2.1f), Friend("jun", -760, Pose.Throw, 1), Pic("cushion", -60, -60, 330)).Bare(Furnishing.Sofa),
                Friend("mei", 200, Pose.Fall, 1).Feels(Feeling.Laughs), Pic("cushion", -500, 130, 330).Moves(200, 130, .1f, .5f)),
            Reads("Good morning! Open them and let the sun in.", "curtains", ["armchair", "furniture", "curtains"],
                Page(new Backdrop(Place.Bedroom, Mood.Evening), dark, Pic("curtains", -60, 60, 860), Friend("bear", -700, Pose.Eyes, .95f)),
                Scenic.Oval(-60, 60, 900, 760, "#FFF3A470"), Pic("🐦", -60, 60, 230)),
            Reads("There's a boat on the wall, but no water.", "painting", ["painting", "cushion", "reason"],
                Page(Place.Museum, Friend("pip", -700, Pose.Think, 1.2f), Pic(Painting, -20, 60, 720)),
                Pic("💦", 60, -160, 330).Sounds("fx:splash", .1f), Friend("🐟", 60, Pose.Jump, .8f, -300)),
            Reads("One person, two arms, four legs!", "armchair", ["curtains", "armchair", "painting"],
                Page(Place.LivingRoom, Pic("armchair", -60, -130, 620), Friend("grandpa", -720, Pose.Walk, .95f)),
                InArmchair("fox", -60), Pic("💤", 230, 250, 190).Comes(.4f)),
            Reads("Panda says: aaah! What's it like in there?", "comfortable", ["noisy", "satisfied", "comfortable"],
                Page(Place.LivingRoom, tired, Pic("armchair", 20, -130, 620)),
                new Instead { of = tired }, InArmchair("panda", 20, Pose.Sit).With(Pic("💛", 260, 260, 170))),
            Reads("The cat wants nothing more. What is she?", "satisfied", ["satisfied", "angry", "late"],
                Page(Place.Room, cat, Pic("open-box", 20, -200, 560)),
                new Instead { of = cat }, Pic(Satisfied, 20, -80, 820), Pic("💤", 330, 280, 190).Comes(.4f)),
            Reads("Owl asks why. What does she want to hear?", "reason", ["cushion", "reason", "lamp"],
                Page(Place.Classroom, owl, Friend("fox", 60, Pose.Shrug, 1.05f)),
                new Instead { of = owl }, Friend("owl", -560, Pose.Clap, 1.15f), Says("Because!", 120, 400, 520)));
    }
}
