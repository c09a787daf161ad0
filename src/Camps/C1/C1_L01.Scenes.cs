namespace Kestova.Camps;

public sealed partial class C1_L01 : Lesson
{
}
