/*
 * Builds a quiz played as a puppet show, in which the answers are things and persons on a theatre
 * stage. Small local builders draw the strings, cushions, dragon and cloud; Playing makes cards of
 * them, LooksFor joins cards and questions, and Closing lets a cake grow for the end. Afterwards a
 * dragon is added to the cake. Scenery and cards are placed separately, so their coordinates have
 * to be kept in step by hand.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A play in which everybody has a moment: the wind and the dragon hang from strings, the queen watches from her throne.
public sealed partial class C3_L08
{
    public Node V8()
    {
        // The x of the cloud and of the dragon, shared by picture, strings and card, so that
        // moving one of them takes all three along.
        const float wind = -330, flies = 430;
        static Node Cushion(float x) => Box(x, -320, 190, 60, 30, "#F4586C", "#C93350");
        // Runs straight up from the given point to y 560.
        static Node String(float x, float y) => Cord("#F6E3CB", 5, new(x, y), new(x, 560));
        // Strings and dragon form one group that itself stands at 0, 0. His moves are therefore
        // shifts: 0, -50 lowers him with his strings, and 0, 0 brings him home. The crown has no
        // such group and moves to real places on the stage.
        static Node Dragon() => AsOne(String(flies - 70, 230), String(flies + 70, 230), Pic("🐉", flies, 210, 380));
        static Node Cloud() => AsOne(String(wind, 330), Pic("blowing-cloud", wind, 280, 300).Floating());
        // The loose string at -225 ends at y 110, at the wand's picture, and the cushions share
        // their x with crown and ring. Ten questions meet eight cards, because princess and dragon
        // are asked for twice, so every movement of a card has to end where it began.
        var quiz = Closing(new CardQuizPart().LooksFor(Place.Theatre,
            [
                Host(),
                Near("throne", 740, 20, 800),
                String(-225, 110),
                Cushion(-330),
                Cushion(470),
            ],
            [
                Playing("castle", PictureOf("castle"),
                    170, 30, 580,
                    castle => castle.Grows(1.06f, 0, .3f),
                    Pic("✨", -60, 230, 200).Comes(.2f),
                    Pic("✨", 300, 300, 200).Comes(.5f)),
                Playing("wind", wind, 280, 270, 260,
                    Cloud(),
                    Cloud().Moves(90, 0, .1f, .4f).Moves(0, 0, 1, .5f).Sounds("fx:whoosh", 0),
                    Pic("🎩", -130, 250, 150).Moves(1100, 420, .2f, 1.2f).Turns(-500, .2f, 1.2f)),
                Playing("dragon", flies, 200, 330, 330,
                    Dragon(),
                    Dragon().Moves(0, -50, .1f, .3f).Moves(0, 0, 1, .4f),
                    Pic("🔥", 180, 250, 150).Turned(80).Comes(.4f).Grows(1.4f, .5f, .5f)),
                Playing("queen", 740, -60, 260, 400,
                    Queen(740, Pose.Sit, -270),
                    Queen(740, Pose.Clap, -330).Bobs(0, 60, .1f).Bobs(0, 60, .8f)),
                Playing("princess", -95, -150, 250, 400,
                    Princess(-95, Pose.Wave, .8f),
                    Princess(-95, Pose.Dance, .8f).Bobs(0, 60, .1f).Bobs(0, 60, .8f)),
                Playing("crown", PictureOf("crown"),
                    -330, -205, 270,
                    crown => crown.Moves(-330, 60, 0, .4f).Turns(360, 0, .8f).Moves(-330, -205, .6f, .4f)),
                Playing("ring", PictureOf("ring"),
                    470, -190, 260,
                    ring => ring.Grows(1.5f, 0, .4f),
                    Pic("✨", 560, -70, 150).Comes(.3f)),
                Playing("wand", PictureOf("wand"),
                    -310, 40, 280,
                    wand => wand.Turns(-40, 0, .25f).Turns(20, .25f, .25f).Turns(0, .5f, .25f),
                    Pic("🐇", -170, -270, 200).Comes(.6f)),
            ],
            ("She has a crown and a purple dress.", "princess"),
            ("It's gold, and it sits on your hair.", "crown"),
            ("Who catches things up in the sky?", "dragon"),
            ("Give me your hand! It's for your finger.", "ring"),
            ("Wave it three times. Magic!", "wand"),
            ("It has towers, a wall and a big door.", "castle"),
            ("You can't see it, but your hat flies away.", "wind"),
            ("q, q! Her dress is red.", "queen"),
            ("p, p! Dance for us, please!", "princess"),
            ("He has pink wings, and he is green.", "dragon")), Grows.Cake)
            .Ends("pip", "Thank you, dragon! Now blow!");
        // He has come to light the candles.
        quiz.Below<Growing>()!.Node.Add(Later(Group("dragon", 0, 0, 0, 0,
            new GrownPiece { Answer = GrownPiece.End },
            Pic("🐉", 235, 495, 260),
            Pic("🔥", 70, 500, 90))));
        // The dragon went in only after Closing, because he is hung below the Growing node, which
        // has to be found in the finished quiz.
        return quiz;
    }
}
