/*
 * Builds three activities in which others look for Fox or he looks for them. V3 gives four reading
 * questions to AskOnPages, each with a picture to ask by and one to follow. V4 gives a table of
 * places and a list of clues to AskedPages.Of, with AtThePool drawing one of the places. V5 sets
 * up its own part and scene: the rooms give the questions, the places give the answer buttons, and
 * equal strings tie the two together. The three share no state, but all of them draw on
 * AtTheAquarium and AtTheStadium, and V4 also on Screen and Film.
 */
namespace Kestova.Camps;

// Now Fox runs after them, and then Owl finds out where he was.
public sealed partial class C8_L01
{
    /// <summary>
    /// In each question the word in brackets is the one to find, the next string lists the wrong
    /// choices with commas between them, and the third is what Fox says once he is there. The
    /// bracketed word must not be among the wrong ones. Then adds the picture of the place he has
    /// reached. The pages run on from each other: day turns to evening and to a rainy night, and
    /// Fox carries Cake(3) until the third question, where the cow wears the cherry. The dog's hat
    /// has the same string as Bear's hat in V4, so change them together.
    /// </summary>
    public Node V3() => AskOnPages(Place.Street, "fox",
        ToRead("There was a big match yesterday. Were they at the [stadium]?", "aquarium, museum", "They were at the stadium. This is Bear's hat!",
            View(Place.Street, 1.3f, 0, 40, Friend("fox", -250, Pose.Carry, 1.6f, -660, Cake(3)).FacingRight()))
            .Then(AtTheStadium(Friend("fox", -560, Pose.Carry, 1.3f, -540, Cake(3)).FacingRight(), Friend("🐕", 300, Pose.Laugh, 2.1f, -560, wears: "top-hat #E5484D"))),
        ToRead("They like big fish. Were they at the [aquarium]?", "stadium, museum", "They were at the aquarium. No, this cake isn't for you!",
            View(Place.Street, Mood.Evening, 1.2f, 200, 40, Friend("fox", -250, Pose.Carry, 1.4f, -540, Cake(3)).FacingRight()))
            .Then(AtTheAquarium([Pic("🦈", 1700, 60, 1350).Moves(300, 60, 0, 1.2f)], Friend("fox", -620, Pose.Carry, 1.2f, -470, Cake(3)).FacingRight().Feels(Feeling.Scared))),
        ToRead("They like cows and fresh air. Were they in the [countryside]?", "aquarium, museum", "They were in the countryside. And where's my cake?",
            View(Place.Street, Mood.Evening, 1.4f, -200, 40, Friend("fox", -250, Pose.Shout, 1.4f, -540).FacingRight()))
            .Then(View(Place.Farm, Mood.Evening, 1.5f, -200, 60, Friend("fox", -600, Pose.Shrug, 1.3f, -540).FacingRight().Feels(Feeling.Surprised), Friend("🐄", 280, Pose.Laugh, 2.1f, -640, wears: Cherry))),
        ToRead("Poor Fox! He's been looking for them since [yesterday].", "tomorrow, next week", "And then they were at my door!",
            View(Place.Street, Mood.Night | Mood.Rain, 1.3f, 0, 40, Friend("fox", -250, Pose.Run, 1.4f, -520).FacingRight().Feels(Feeling.Tired)))
            .Then(Page(Place.Garden, Mood.Night,
                Pic("🏠", 360, 120, 1250), Pic("soft light", 300, -150, 1100),
                Friend("bear", 80, Pose.Wave, 1.2f, -470), Friend("panda", 560, Pose.Laugh, 1.2f, -470), Friend("fox", -620, Pose.Head, 1.4f, -560).FacingRight().Feels(Feeling.Surprised))));

    /// <summary>
    /// There are twelve places but only eight clues. Library, museum, swimming pool and school have
    /// null for a second picture, and no clue names them; a new clue for one of these needs a
    /// picture in place of the null. A clue finds its place by the key, so "bus stop" must be
    /// spelled the same in both lists, and the order of the two lists is free: the first clue is
    /// about the playground, which stands eleventh. Clues say only he, she or they, and the hint
    /// after the key tells a little more without the place. The second pictures show what the clue
    /// says, such as the bus driving from -60 to -800 while Fox shouts.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L01_V4(), Place.LivingRoom,
        ("Yesterday we were all out. Where was everybody?", View(Place.Street, Mood.Evening, 1.3f, 0, 40,
            Friend("fox", 560, Pose.PointUp, 1.2f, -420), Friend("bear", 60, Pose.Think, 1.25f, -420), Friend("mei", -520, Pose.Shrug, 1.8f, -680))),
        [
            ("station", "Grandpa was at the station. Meow! Who was in his suitcase?",
                View(Place.Station, Mood.Evening, 1.2f, Friend("grandpa", -430, Pose.Shrug, 1.5f, -560).Feels(Feeling.Surprised), Friend("🐈", 320, Pose.Stand, 1.4f, -140).Floating(), Pic("🧳", 320, -140, 760)),
                Page(Place.Station, Mood.Evening, Pic("🚂", 690, 40, 660).Wobbles(3, .1f), Pic("🚆", -690, 20, 740).Wobbles(3, .5f),
                    Friend("grandpa", -150, Pose.Ears, 1.25f, -420).Feels(Feeling.Surprised), Friend("🐈", 270, Pose.Stand, .75f, -210), Pic("🧳", 270, -210, 410))),
            ("aquarium", "Pip was at the aquarium. A fish gave her a kiss.",
                AtTheAquarium([Pic("🐡", 640, 280, 260), Pic("🐠", -700, 160, 760).Mirrored().Moves(-260, 60, 0, 1.4f)], Friend("pip", 260, Pose.Stand, 1.5f, -560).Feels(Feeling.Surprised),
                    Pic("💗", 60, 360, 200).Comes(1.4f)),
                AtTheAquarium([Pic("🐠", -120, 150, 800).Mirrored().Moves(0, 150, 0, 1.2f), Pic("🐡", 760, 60, 420)], Friend("pip", 0, Pose.Cheer, .62f))),
            ("stadium", "Bear was at the stadium. The dog had the ball!",
                AtTheStadium(Friend("bear", -480, Pose.Shout, 1.2f, -480, wears: "top-hat #E5484D"), Friend("🐕", 360, Pose.Hold, 1.9f, -500, "⚽")),
                AtTheStadium(Pic("🥅", 440, -80, 700), Friend("bear", -260, Pose.Shout, 1.12f, wears: "top-hat #E5484D"), Friend("🐕", 440, Pose.Hold, .95f, -400, "⚽"))),
            ("library", "Mouse was at the library. Shh!",
                View(Place.Library, Mood.Day, 1.2f, Friend("🐘", 380, Pose.Hold, 1.4f, Feet, "📖"), Friend("mouse", -400, Pose.Hush, 1.6f, Feet)), null),
            ("market", "Mum and Dad were at the market.",
                View(Place.Market, Mood.Day, 1.2f, Friend("mum", -430, Pose.Shoulders, 1.25f, -500).Feels(Feeling.Surprised), Friend("dad", 430, Pose.Cheer, 1.15f, -500).Feels(Feeling.Surprised),
                    Pic("🧺", 0, -190, 480), Pic("🐟", 0, -40, 420).Moves(430, 350, .2f, .8f)),
                Page(Place.Market,
                    Friend("mum", -560, Pose.Shrug, .95f), Friend("dad", 560, Pose.Shrug, .95f),
                    Pic("sack", -190, -180, 430), Pic("🐟", -190, 60, 300).Hops(), Pic("sack", 190, -180, 430), Pic("🍎", 130, 70, 190), Pic("🍎", 260, 60, 190))),
            ("museum", "Owl was at the museum.",
                View(Place.Museum, Mood.Day, 1.2f, Friend("🐈", 380, Pose.Stand, 1.2f, -30).Floating(), Pic("🏺", 380, -120, 640), Friend("owl", -380, Pose.Shrug, 1.4f, -480).Feels(Feeling.Surprised)), null),
            ("swimming pool", "Panda was at the swimming pool.", AtThePool(), null),
            ("countryside", "Rabbit and Snail were in the countryside.",
                View(Place.Farm, Mood.Day, 1.3f, Friend("rabbit", -380, Pose.Hold, 1.5f, -520, "💐"), Friend("snail", 400, Pose.Wave, 1.5f, -430)),
                View(Place.Hills, Mood.Evening, 1.2f,
                    Friend("rabbit", -230, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Content), Friend("snail", 300, Pose.Stand, 1.2f).Feels(Feeling.Asleep),
                    Pic("tufts", -420, -440, 700), Pic("tufts", 360, -450, 600))),
            ("cinema", "Zarir was at the cinema with lots of popcorn.",
                Page(Place.Street, Mood.Night, Pic("cinema", 430, 80, 980), Friend("zarir", -430, Pose.Hold, 1.5f, -560, "🍿"), Pic("🍿", -800, -230, 400), Pic("🍿", -60, -260, 360)),
                Page(Place.Theatre, [.. Screen(Film()), Friend("zarir", 0, Pose.Shrug, 1.1f).Feels(Feeling.Surprised), C8_L02.EmptyBox(-480, -290).Turned(95), C8_L02.EmptyBox(480, -290).Turned(-95), Pic("crumbs", -250, -400, 190), Pic("crumbs", 250, -400, 190)])),
            ("school", "Jun was at school.",
                View(Place.Classroom, Mood.Day, 1.2f, Friend("jun", -330, Pose.PointUp, 1.4f, -480).Feels(Feeling.Proud), Friend("🐕", 400, Pose.PointUp, 1.2f, Feet)), null),
            ("playground", "Grandma was at the playground!",
                View(Place.Playground, Mood.Day, 1.2f, Pic("🛝", 330, 0, 960), Friend("grandma", -480, Pose.PointUp, 1.4f, -520)),
                Page(Place.Playground,
                    Near("oak", -310, 130, 900),
                    Pic("👒", 60, 420, 240).Moves(-270, 250, 0, .9f),
                    Pic("🛝", 260, -10, 820),
                    Friend("grandma", 160, Pose.SitOnTheGround, .75f, 80).Feels(Feeling.Laughs).Floating().Moves(480, -250, .1f, .9f))),
            ("bus stop", "And Fox? He was at the bus stop, one minute late.",
                Page(Place.Street, Mood.Evening | Mood.Rain, AsOne(Pic("🚌", -160, -40, 860), Pic("🧣", 240, -60, 230)).Moves(-420, 0, .2f, 2), Pic("🚏", 330, -30, 620),
                    Friend("fox", 1000, Pose.Run, 1.5f, -540).Feels(Feeling.Worried).Moves(660, -540, 0, 2)),
                Page(Place.Street, Mood.Evening | Mood.Rain, Pic("🚌", -60, -60, 700).Moves(-800, -60, .2f, 1.8f), Pic("🚏", 240, -60, 620), Friend("fox", 640, Pose.Shout, 1.25f).Feels(Feeling.Sad))),
        ],
        ("Whee! She was on the slide, and her hat was in a tree.", "playground", "She has grey hair."),
        ("There were trains all around him.", "station", "He had a suitcase."),
        ("Goal! He was louder than ten thousand people.", "stadium", "He's big and brown."),
        ("The fish were bigger than she was.", "aquarium", "She's small and yellow."),
        ("They were quiet, slow and happy in the grass.", "countryside", "No cars, only cows."),
        ("The popcorn was gone before the film.", "cinema", "He was hungry."),
        ("Two big bags were full of apples and fish.", "market", "Two people were there."),
        ("\"Wait!\" But the doors were closed.", "bus stop", "It was Fox, of course."));

    // He lies on the water, and a duck lies on him.
    static Node AtThePool() => View(Place.Room, Mood.Day, 1.2f,
        Box(0, 120, 2000, 900, 0, "#E6F7FF", "#B9E4F7"), AsOne(InRows(24, 8, 250, 150, 0, 240).Select(tile => Box(tile.X, tile.Y, 236, 136, 12, "#F4FCFF", "#D3F0FB"))),
        Pic("diving-board", -700, 0, 620),
        Flat("water", 0, -330, 2400, 520, "#5CC4F0", 0), AsOne(Pic("🛟", 100, -190, 760), Friend("panda", 100, Pose.Sit, 1.1f, -470).PutsOn("🕶️").Meant(), Pic("rubber-duck", 560, -130, 260)).Bobs(0, 30, .2f, .7f).Bobs(0, 30, 1.8f, .7f),
        Near("swell", -420, -260, 560), Near("swell", 560, -330, 560)).Bare();

    // Things from yesterday lie all over Fox's house. Each one tells where he got it.
    public Node V5()
    {
        (string Line, Node Found, string Answer, string Right, string Wrong, Node Was)[] rooms =
        [
            ("Here's his ticket. He saw sharks there! Where was Fox?",
                View(Place.Bedroom, Mood.Day, 1.3f, Fox(Pose.Shoulders), Pic("🎟️", 110, 20, 760).Turned(-8)),
                "at the aquarium", "Yes, and the shark was hungry, too.", "Where can you see sharks?",
                AtTheAquarium([Pic("🦈", 1500, 60, 1300).Moves(330, 60, 0, 1.2f)], Friend("fox", -560, Pose.Stand, 1.5f, -580).Feels(Feeling.Scared).Trembles(.8f))),
            ("Hay, and a feather from a hen.",
                View(Place.Bathroom, Mood.Day, 1.3f,
                    Bath(-240, -160, 1250, Friend("fox", -420, Pose.Stand, 1.35f, -260).Feels(Feeling.Shy), Pic("🪶", 40, 130, 500),
                        Stretched("haystack", -240, -90, 900, 400))),
                "in the countryside", "Yes, he was in the hay.", "Where do hens live?",
                View(Place.Farm, Mood.Evening, 1.2f, 0, 30,
                    Friend("fox", -100, Pose.Cheer, 1.3f, -340).Floating(), Stretched("haystack", -100, -290, 1400, 560), Pic("🐔", 640, -230, 430).Hops())),
            ("A whistle and a red flag.",
                View(Place.Kitchen, Mood.Evening, 1.3f,
                    Fox(Pose.Shrug),
                    TableEdge(-290), Near("open pot", 120, -130, 700), Pic("🚩", 240, 170, 520).Turned(10), Pic("whistle", 10, 80, 360).Turned(-20), Near("open pot front", 120, -130, 700)),
                "at the stadium", "Yes, the match was great.", "Who needs a whistle?",
                AtTheStadium(Pic("🥅", -480, -120, 640), Friend("fox", 440, Pose.Kick, 1.5f, -540), Pic("⚽", 120, -330, 190).Moves(-480, -130, .3f, .7f))),
            ("Two warm slippers! They were never outside.",
                View(Place.LivingRoom, Mood.Night, 1.3f, Fox(Pose.Eyes), Stretched("slippers", 120, -185, 780, 360)),
                "at home", "Yes, he danced at home without shoes!", "Slippers don't like rain.",
                View(Place.LivingRoom, Mood.Night, 1.2f, Pic("soft light", 0, 60, 1500), Friend("fox", -330, Pose.Dance, 1.4f, -460).Wears(Clothes.Barefoot),
                    Friend("panda", 330, Pose.Dance, 1.35f, -460).Wears(Clothes.Barefoot))),
            ("On the back it says: me and a penguin, behind glass.",
                View(Place.Room, Mood.Day, 1.3f, Fox(Pose.Promise), AsOne(Box(0, 0, 700, 540, 20, "#FFFFFF", "#EFE6D6"), Text("Me and a penguin, behind glass", 76, 0, 0, 620, 440)).At(130, 40).Turned(-6)),
                "at the aquarium", "Yes, they were good friends.", "The penguin can swim there.",
                AtTheAquarium([Pic("🐧", 330, 0, 780).Turned(-60).Bobs(0, 40, .2f), Pic("🫧", 640, 330, 200).Moves(640, 480, .2f, 1.5f)], Friend("fox", -400, Pose.Dance, 1.5f, -560),
                    Pic("💙", 0, 330, 220).Comes(.4f))),
            ("An egg, and it's open. Hello, little chick!",
                View(Place.Garden, 1.4f, 0, 50, Friend("owl", -620, Pose.Hold, 1.2f, -470, "🔍", "spy's hat").FacingRight(), Friend("fox", 80, Pose.Explain, 1.5f, -680).Feels(Feeling.Surprised),
                    Pic("🐣", 80, 260, 330)),
                "in the countryside", "Yes, and now he needs his mum.", "It's from a farm.",
                View(Place.Farm, 1.3f, 0, 40, Friend("fox", -560, Pose.Kneel, 1.6f, -500), Pic("🐤", -60, -260, 300).Hops(), Pic("🐔", 1350, -100, 700).Moves(430, -100, .1f, 1))),
        ];
        (string Where, Node View)[] places =
        [
            ("at home", View(Place.LivingRoom, Mood.Day, 1.2f, Friend("fox", 0, Pose.SitOnTheGround, 1.5f, -260))),
            ("at the stadium", AtTheStadium(Pic("⚽", 0, -60, 460))),
            ("in the countryside", View(Place.Farm, 1.2f, 0, 60, Pic("🐄", 0, 60, 620))),
            ("at the aquarium", AtTheAquarium([Pic("🦈", 0, 100, 900)])),
        ];
        // One set of answers serves all the rooms, hence commonAnswer. The problems keep the order
        // of the rooms, and the scene below lists the rooms in that order too, so both must come
        // from the same table. Each answer has to equal a Where string in places to the letter,
        // since that string names the button. Six rooms share four answers: the aquarium and the
        // countryside are right twice, the stadium and home once. Only the texts go into the part;
        // the Found and Was pictures go straight into the scene.
        var part = new C8_L01_V5 { commonAnswer = true, problems = [.. rooms.Select(r => AskAndReply(r.Line, r.Answer, r.Right, r.Wrong))] };
        // Kept in a variable because it is used twice: it is the first picture of the scene, and
        // the quiz panel points to this same node with Instead. Building it again at the second
        // use would point to a node that isn't in the scene. Fox comes after the cottage, at the
        // same 300, so he stands in front of his house.
        var door = View(Place.Garden, 1.2f, 0, 30, Pic("scenery/open cottage", 300, 150, 1200), Friend("fox", 300, Pose.Shrug, 1, -410).Feels(Feeling.Shy),
            Friend("owl", -420, Pose.Hold, 1.7f, -640, "🔍", "spy's hat").FacingRight());
        // Zip gives each place a height and stops at the shorter list, so a fifth place would get
        // no button, without any error, until the 4 is raised as well. The step of 215 for panels
        // 204 high leaves a gap of 11, and the minus runs the column from top to bottom. Inside a
        // panel the white strip and the name come after the photo, or the picture would cover
        // them. ChangePlaces gets the right answers in the order of the rooms. The node is kept in
        // a variable because each room's "right" group points to it.
        var answers = Later(Group("ButtonPanel", 774, -30, 0, 0, places.Zip(SideBySide(4, -215), (place, y) => Panel(place.Where, 0, y, 360, 204, Color.White,
            RightMark(360, 204),
            Photo(place.View, 0, 0, 342),
            Box(0, -71, 344, 58, 14, Color.White),
            Text(place.Where, 43, 0, -70, 336, 60, weight: 800),
            WrongSign(150)).Calls(part.OnButtonClick)).ChangePlaces(rooms.Select(r => r.Answer))));
        // The answers come last, so their column at the right stays in front of the room pictures.
        // The quiz panel names the door with Instead, so that the rooms take the place of the
        // opening picture. Each room holds what was found there and, nested inside it, a group
        // called "right" with the picture of where Fox was. That group names the answers in its
        // own Instead, so the full picture isn't shown beside the buttons. Since it is nested, a
        // room and its outcome can't get out of step when the table changes.
        return On(Place.Room, Scene(part,
            door,
            Later(Group("QuizPanel", 0, 0, 0, 0,
            [
                new Instead { of = door },
                .. rooms.Select(r => Later(Group("room", 0, 0, 0, 0, r.Found, Later(Group("right", 0, 0, World.Width, World.Height, new Instead { of = answers }, r.Was))))),
            ])),
            answers));

        // Puts Fox at the left and turns him to the right, towards the thing he has to explain,
        // which lies near the middle: the ticket at 110, the slippers at 120, the card at 130.
        // Four of the six rooms use this. The bathroom and the garden draw their own Fox, because
        // there he stands in the bath or behind the egg at 80. Moving him to the right here would
        // bring him closer to the things in all four rooms at once.
        static Node Fox(Pose pose) => Friend("fox", -600, pose, 1.4f, -520).FacingRight().Feels(Feeling.Shy);
    }
}
