/*
 * Builds two steps of a story as node trees: a reading sequence in which Fox follows his friends
 * from place to place, and a picture quiz in which things in Fox's house tell where he has been.
 * The reading sequence is one expression, its pages listed in story order. The quiz starts from
 * two local tables, one of rooms with their questions and one of places to choose from. Its
 * problems, buttons and pictures are all derived from those tables, so the strings and the row
 * order there hold the step together. The two methods share no state.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Now Fox runs after them, and then Owl finds out where he was.
public sealed partial class C8_L01
{
    /// <summary>
    /// Each page has a sentence with one word in brackets, two other words, a reply and two scenes,
    /// the second added by Then. The two other words are bracketed words of other pages: "stadium"
    /// is offered with "aquarium, yesterday", and "aquarium" with "stadium, countryside". Whoever
    /// renames one bracketed word has to follow it through the other pages. The reply speaks about
    /// the second scene, such as the hat that the dog wears, so change those two together.
    /// </summary>
    public Node V3() => AskOnPages(Place.Street, "fox",
        ToRead("Nobody opened the door. Were they all at the [stadium]?", "aquarium, yesterday", "They were at the stadium. This is Bear's hat!",
            AtTheStadium(Friend("fox", -250, Pose.Carry, 1.6f, -660, Cake(3)).FacingRight()))
            .Then(AtTheStadium(Friend("fox", -560, Pose.Carry, 1.3f, -540, Cake(3)).FacingRight(), Friend("🐕", 300, Pose.Laugh, 2.1f, -560, wears: "top-hat #E5484D"))),
        ToRead("Fox is still carrying the cake. Were they at the [aquarium]?", "stadium, countryside", "They were at the aquarium. No, this cake isn't for you!",
            AtTheAquarium([Pic("🐠", 200, 150, 330)], Friend("fox", -520, Pose.Carry, 1.2f, -470, Cake(3)).FacingRight()))
            .Then(AtTheAquarium([Pic("🦈", 1700, 60, 1350).Moves(300, 60, 0, 1.2f)], Friend("fox", -620, Pose.Carry, 1.2f, -470, Cake(3)).FacingRight().Feels(Feeling.Scared))),
        ToRead("Not here! Were they in the [countryside]?", "yesterday, aquarium", "They were in the countryside. And where's my cake?",
            View(new(Place.Farm, Mood.Evening), 1.2f, 200, 30, Friend("fox", -250, Pose.Shout, 1.4f, -540).FacingRight()))
            .Then(View(new(Place.Farm, Mood.Evening), 1.5f, -200, 60, Friend("fox", -600, Pose.Shrug, 1.3f, -540).FacingRight().Feels(Feeling.Surprised), Friend("🐄", 280, Pose.Laugh, 2.1f, -640, wears: Cherry))),
        ToRead("Poor Fox! He has looked for them since [yesterday].", "countryside, stadium", "And they? \"Yesterday we ran. Today we were at your door all day!\"",
            View(new(Place.Street, Mood.Night | Mood.Rain), 1.3f, 0, 40, Friend("fox", -250, Pose.Run, 1.4f, -520).FacingRight().Feels(Feeling.Tired)))
            .Then(Page(new Backdrop(Place.Garden, Mood.Night),
                Pic("🏠", 360, 120, 1250), Pic("soft light", 300, -150, 1100).Floating(),
                Friend("bear", 80, Pose.Wave, 1.2f, -470), Friend("panda", 560, Pose.Laugh, 1.2f, -470), Friend("fox", -620, Pose.Head, 1.4f, -560).FacingRight().Feels(Feeling.Surprised))));

    // Things from yesterday lie all over Fox's house. Each one tells where he got it.
    public Node V5()
    {
        (string Line, Node Found, string Answer, string Right, string Wrong, Node Was)[] rooms =
        [
            ("A ticket with a shark! Where was Fox?",
                View(Place.Bedroom, 1.3f, Mood.Day, Fox(Pose.Shoulders), Pic(SharkTicket, 110, 20, 800).Floating().Turned(-8)),
                "at the aquarium", "Yes, and the shark was hungry, too.", "Look: a shark!",
                AtTheAquarium([Pic("🦈", 1500, 60, 1300).Moves(330, 60, 0, 1.2f)], Friend("fox", -560, Pose.Stand, 1.5f, -580).Feels(Feeling.Scared).Trembles(.8f))),
            ("Hay, and a feather from a hen.",
                View(Place.Bathroom, 1.3f, Mood.Day,
                    Bath(-240, -160, 1250, Friend("fox", -420, Pose.Stand, 1.35f, -260).Floating().Feels(Feeling.Shy), Pic("🪶", 40, 130, 500).Floating(),
                        Stretched("haystack", -240, -90, 900, 400))),
                "in the countryside", "Yes, he was in the hay.", "Where do hens live?",
                View(new(Place.Farm, Mood.Evening), 1.2f, 0, 30,
                    Stretched("haystack", -100, -250, 1400, 640), Friend("fox", -100, Pose.Cheer, 1.3f, -40).Floating(), Pic("🐔", 640, -230, 430).Hops())),
            ("A whistle and a red flag.",
                View(Place.Kitchen, 1.3f, Mood.Evening,
                    Fox(Pose.Shrug),
                    TableEdge(-290), Near("open pot", 120, -130, 700), Pic("🚩", 240, 170, 520).Floating().Turned(10), Pic("whistle", 10, 80, 360).Floating().Turned(-20), Near("open pot front", 120, -130, 700)),
                "at the stadium", "Yes, the match was great.", "Who needs a whistle?",
                AtTheStadium(Pic("🥅", -480, -120, 640), Friend("fox", 440, Pose.Kick, 1.5f, -540), Pic("⚽", 120, -330, 190).Floating().Moves(-480, -130, .3f, .7f))),
            ("Two warm slippers! They were never outside.",
                View(Place.LivingRoom, 1.3f, Mood.Night, Fox(Pose.Eyes), Pic("slippers", 120, -60, 740)),
                "at home", "Yes, we danced at home without shoes!", "Slippers don't like rain.",
                View(Place.LivingRoom, 1.2f, Mood.Night, Pic("soft light", 0, 60, 1500).Floating(), Friend("fox", -330, Pose.Dance, 1.4f, -460).Wears(Clothes.Barefoot),
                    Friend("panda", 330, Pose.Dance, 1.35f, -460).Wears(Clothes.Barefoot))),
            ("A photo: Fox and a penguin behind glass.",
                View(Place.Room, 1.3f, Mood.Day, Fox(Pose.Promise), Pic(Glass, 130, 60, 760).Floating()),
                "at the aquarium", "Yes, they were good friends.", "The penguin can swim there.",
                AtTheAquarium([Pic("🐧", 330, 0, 780).Turned(-60).Bobs(0, 40, .2f), Pic("🫧", 640, 330, 200).Moves(640, 480, .2f, 1.5f)], Friend("fox", -400, Pose.Dance, 1.5f, -560),
                    Pic("💙", 0, 330, 220).Floating().Comes(.4f))),
            ("An egg, and it's open. Hello, little chick!",
                View(new(Place.Garden), 1.4f, 0, 50, Friend("owl", -620, Pose.Hold, 1.2f, -470, "🔍", "spy's hat").FacingRight(), Friend("fox", 80, Pose.Explain, 1.5f, -680).Feels(Feeling.Surprised),
                    Pic("🐣", 80, 260, 330).Floating()),
                "in the countryside", "Yes, and now he needs his mum.", "It's from a farm.",
                View(new(Place.Farm), 1.3f, 0, 40, Friend("fox", -560, Pose.Kneel, 1.6f, -500), Pic("🐤", -60, -260, 300).Hops(), Pic("🐔", 1350, -100, 700).Moves(430, -100, .1f, 1))),
        ];
        (string Where, Node View)[] places =
        [
            ("at home", View(Place.LivingRoom, 1.2f, Mood.Day, Friend("fox", 0, Pose.SitOnTheGround, 1.5f, -260))),
            ("at the stadium", AtTheStadium(Pic("⚽", 0, -60, 460).Floating())),
            ("in the countryside", View(new(Place.Farm), 1.2f, 0, 60, Pic("🐄", 0, 60, 620))),
            ("at the aquarium", AtTheAquarium([Pic("🦈", 0, 100, 900)])),
        ];
        // The problems keep the order of the rooms. Every Answer is spelled exactly like a Where
        // in the places, which also goes to the button's panel and label, so change a wording in
        // both tables. Six rooms share four places: the aquarium and the countryside are right
        // twice, the stadium and home once. The part is made before the buttons because they take
        // its OnButtonClick.
        var part = new C8_L01_V5 { commonAnswer = true, problems = [.. rooms.Select(r => AskAndReply(r.Line, r.Answer, r.Right, r.Wrong))] };
        // Kept in a variable because the scene shows it and the "QuizPanel" refers to it through
        // Instead; both must get this same node, not a second view that looks alike.
        var door = View(new(Place.Garden), 1.2f, 0, 30, Pic("scenery/open cottage", 300, 150, 1200), Friend("fox", 300, Pose.Shrug, 1, -410).Feels(Feeling.Shy),
            Friend("owl", -420, Pose.Hold, 1.7f, -640, "🔍", "spy's hat").FacingRight());
        // Zip ends with the shorter list, so a fifth place would get no button until the 4 in
        // SideBySide grows too. The photo is 392 wide in a panel of 410, which leaves 18 for an
        // edge.
        var answers = Later(Group("ButtonPanel", 735, 45, 0, 0, places.Zip(SideBySide(4, -238), (place, y) => Panel(place.Where, 0, y, 410, 222, Color.White,
            RightMark(410, 222),
            Photo(place.View, 0, 0, 392),
            Box(0, -78, 394, 60, 14, Color.White),
            Text(place.Where, 48, 0, -76, 384, 64, weight: 800),
            WrongSign(150)).Calls(part.OnButtonClick))));
        // The pictures come from the same rooms as the problems, so picture and question keep the
        // same order without a second list. Each answer picture lies in a "right" group inside its
        // own room and names the button row in its Instead, which is why the buttons are built
        // beforehand and held in a variable.
        return On(Place.Room, Scene(part,
            door,
            Later(Group("QuizPanel", 0, 0, 0, 0,
            [
                new Instead { of = door },
                .. rooms.Select(r => Later(Group("room", 0, 0, 0, 0, r.Found, Later(Group("right", 0, 0, World.Width, World.Height, new Instead { of = answers }, r.Was))))),
            ])),
            answers));

        // Puts Fox at the left, looking right, so that the thing he tells about has the rest of
        // the picture. Four of the six rooms use it; the bath and the garden place him themselves,
        // so a new position here doesn't reach them.
        static Node Fox(Pose pose) => Friend("fox", -600, pose, 1.4f, -520).FacingRight().Feels(Feeling.Shy);
    }
}
