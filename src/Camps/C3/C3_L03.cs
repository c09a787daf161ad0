namespace Kestova.Camps;

public class C3_L03_V3 : C3_L0_V3;
